import { type PageProps, PageShell } from './Page/PageShell';
import { PageStatusBar } from './Page/PageStatusBar';
import { PageWithHeader } from './Page/PageWithHeader';
import { PageWithProgressBar } from './Page/PageWithProgressBar';

/** The frame of every screen. */
export const Page = Object.assign((props: PageProps) => <PageShell {...props} />, {
  StatusBar: PageStatusBar,
  WithHeader: PageWithHeader,
  WithAppbar: PageWithHeader,
  WithProgressBar: PageWithProgressBar,
  displayName: 'Page',
});
