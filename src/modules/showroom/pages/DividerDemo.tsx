import { Divider } from '@kit/Divider';
import { LinearLayout } from '@kit/LinearLayout';
import { Typography } from '@kit/Typography';
import { LibraryPage } from '../LibraryPage';

export const DividerDemo = () => (
  <LibraryPage title="Divider">
    <LinearLayout direction="column" gap={8}>
      <Typography.Caption foreground="middleGrey">Default Divider (Horizontal)</Typography.Caption>
      <Divider />
      <Typography.Caption foreground="secondaryAccent">Vertical Divider</Typography.Caption>
      <Divider.Vertical thin={false} flex={0} background="secondaryAccent" />
      <Typography.Caption foreground="primaryAccent">Horizontal Divider</Typography.Caption>
      <Divider.Horizontal thin={false} flex={0} background="primaryAccent" />
    </LinearLayout>
  </LibraryPage>
);
