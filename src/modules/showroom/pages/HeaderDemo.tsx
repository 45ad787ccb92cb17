import type { ReactNode } from 'react';
import { ActivityIndicator } from '@kit/ActivityIndicator';
import { Button } from '@kit/Button';
import { Content } from '@kit/Content';
import { Header } from '@kit/Header';
import { IconButton } from '@kit/IconButton';
import { HomeIcon } from '@kit/legacyIcons/HomeIcon';
import { LinearLayout } from '@kit/LinearLayout';
import { Paper } from '@kit/Paper';
import { Progress } from '@kit/Progress';
import { ProgressBar } from '@kit/ProgressBar';
import { Colors } from '@kit/tokens/Colors';
import { Typography } from '@kit/Typography';
import { LibraryPage } from '../LibraryPage';

const doNothing = () => {};

const HeaderExmaple = ({ title, component }: { title: string; component: ReactNode }) => (
  <LinearLayout direction="column" gap={8}>
    <Content windowHorizontalInset>
      <Typography.Caption foreground="middleGrey">{title}</Typography.Caption>
    </Content>
    <Paper background="white">{component}</Paper>
  </LinearLayout>
);

const homeButton = (
  <IconButton foreground="darkerText" size={40} accessibilityLabel="Home" onPress={doNothing}>
    <HomeIcon size={24} color={Colors.get('darkerText')} />
  </IconButton>
);
const textButton = (
  <Button size="M" variant="solid" onPress={doNothing}>
    Right Content
  </Button>
);
const progress = (
  <Content flex={1}>
    <ProgressBar progress={0.5} />
  </Content>
);

const circles = (
  <LinearLayout direction="row" gap={8}>
    <Progress.Circle size={24} progress={0.4} />
    <Progress.Circle size={24} progress={0.8} />
  </LinearLayout>
);

const examples = [
  { title: 'Header', component: <Header onBackPress={doNothing} title="Test Header" /> },
  { title: 'Header—Progress Bar', component: <Header onBackPress={doNothing} title={progress} /> },
  { title: 'Header—No Back Action', component: <Header title="Test Header" /> },
  {
    title: 'Header—No Back Action & Right Content',
    component: <Header title="Test Header" rightContent={<ActivityIndicator />} />,
  },
  {
    title: 'Header—Right Action',
    component: <Header onBackPress={doNothing} title="Test Header" rightContent={homeButton} />,
  },
  {
    title: 'Header—Right Button',
    component: <Header onBackPress={doNothing} title="Test Header" rightContent={textButton} />,
  },
  {
    title: 'Header—Indeterminate Spinner',
    component: <Header onBackPress={doNothing} title="Test Header" rightContent={<Progress.CircleSnail size={32} />} />,
  },
  {
    title: 'Header—Determinate Spinner',
    component: <Header onBackPress={doNothing} title="Test Header" rightContent={circles} />,
  },
];

export const HeaderDemo = () => (
  <LibraryPage title="Header" spacing={0} windowHorizontalInset={false}>
    <LinearLayout direction="column" gap={24}>
      {examples.map((example) => (
        <HeaderExmaple key={example.title} {...example} />
      ))}
    </LinearLayout>
  </LibraryPage>
);
