import type { ReactNode } from 'react';
import { Appbar } from '@kit/Appbar';
import { Button } from '@kit/Button';
import { Content } from '@kit/Content';
import { IconButton } from '@kit/IconButton';
import { HomeIcon } from '@kit/legacyIcons/HomeIcon';
import { LinearLayout } from '@kit/LinearLayout';
import { Paper } from '@kit/Paper';
import { Progress } from '@kit/Progress';
import { ProgressBar } from '@kit/ProgressBar';
import { Colors } from '@kit/tokens/Colors';
import { Typography } from '@kit/Typography';
import { LibraryPage } from '../LibraryPage';
import { Section } from '../Section';

const doNothing = () => {};
const back = <Appbar.BackAction onPress={doNothing} />;
const accentBack = <Appbar.BackAction foreground="primaryAccent" onPress={doNothing} />;
const title = <Appbar.Content title="Test Appbar" />;

const Example = ({ caption, children }: { caption: string; children: ReactNode }) => (
  <Section caption={caption}>
    <Paper elevation={8} borderRadius={8} spacing={0}>
      <Appbar>{children}</Appbar>
    </Paper>
  </Section>
);

export const AppbarDemo = () => (
  <LibraryPage title="Appbar">
    <LinearLayout direction="column" gap={16}>
      <Example caption="Appbar">
        {back}
        {title}
      </Example>
      <Example caption="Appbar—Styled">
        {accentBack}
        <Appbar.Content
          title={
            <Typography.Body foreground="middleGrey" fontWeight="bold">
              Test Appbar
            </Typography.Body>
          }
        />
      </Example>
      <Example caption="Appbar—Progress Bar">
        {accentBack}
        <Content flex={1}>
          <ProgressBar progress={0.5} />
        </Content>
        <Appbar.RightContent>
          <HomeIcon size={48} foregroundAlpha={0} />
        </Appbar.RightContent>
      </Example>
      <Example caption="Appbar—No Back Action">{title}</Example>
      <Example caption="Appbar—Right Action">
        {back}
        {title}
        <Appbar.RightContent>
          <IconButton foreground="darkerText" size={40} accessibilityLabel="Home" onPress={doNothing}>
            <HomeIcon size={24} color={Colors.get('darkerText')} />
          </IconButton>
        </Appbar.RightContent>
      </Example>
      <Example caption="Appbar—Right Button">
        {back}
        {title}
        <Appbar.RightContent spacing={4}>
          <Button size="M" variant="solid" onPress={doNothing}>
            Right Content
          </Button>
        </Appbar.RightContent>
      </Example>
      <Example caption="Appbar—Indeterminate Spinner">
        {back}
        {title}
        <Appbar.RightContent spacing={8}>
          <Progress.CircleSnail size={32} />
        </Appbar.RightContent>
      </Example>
      <Example caption="Appbar—Determinate Spinner">
        {back}
        {title}
        <Appbar.RightContent spacing={8}>
          <Progress.Circle size={24} progress={0.4} />
        </Appbar.RightContent>
        <Appbar.RightContent spacing={8}>
          <Progress.Circle size={24} progress={0.8} />
        </Appbar.RightContent>
      </Example>
    </LinearLayout>
  </LibraryPage>
);
