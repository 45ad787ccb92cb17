import { openUrl } from '@kit/openUrl';
import { Typography } from '@kit/Typography';

type LegalLinkProps = { url: string; children: string };

/** Opens a document in the browser, from within a sentence. */
export const LegalLink = ({ url, children }: LegalLinkProps) => (
  <Typography.SmallBody
    accessibilityRole="link"
    foreground="textLink"
    textDecorationLine="underline"
    onPress={() => openUrl(url)}
  >
    {children}
  </Typography.SmallBody>
);
