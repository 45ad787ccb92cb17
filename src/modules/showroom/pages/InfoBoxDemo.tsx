import { InfoBox } from '@kit/InfoBox';
import { LinearLayout } from '@kit/LinearLayout';
import { Typography } from '@kit/Typography';
import { LibraryPage } from '../LibraryPage';

export const InfoBoxDemo = () => (
  <LibraryPage title="InfoBox">
    <LinearLayout direction="column" gap={16}>
      <Typography.Caption foreground="middleGrey">Standard InfoBox</Typography.Caption>
      <InfoBox text="This is a lorem ipsum be informed text." />
      <Typography.Caption foreground="middleGrey">Standard InfoBox with long text</Typography.Caption>
      <InfoBox text="This is a lorem ipsum be very, very, very warned and very, very, very much informed and very much more knowledgeable after reading this text." />
    </LinearLayout>
  </LibraryPage>
);
