import { type PageProps, PageShell } from './Page/PageShell';
import { PageStatusBar } from './Page/PageStatusBar';
import { PageWithHeader } from './Page/PageWithHeader';

/** Every screen sits in a page. */
export const Page = Object.assign((props: PageProps) => <PageShell {...props} />, {
  StatusBar: PageStatusBar,
  WithHeader: PageWithHeader,
  WithAppbar: PageWithHeader,
  displayName: 'Page',
});
