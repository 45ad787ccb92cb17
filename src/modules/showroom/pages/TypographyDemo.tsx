import { Fragment } from 'react';
import { Divider } from 'react-native-paper';
import { envText } from '@corvane/constants/environment';
import { Content } from '@kit/Content';
import { openUrl } from '@kit/openUrl';
import { Typography } from '@kit/Typography';
import { LibraryPage } from '../LibraryPage';

const body = 'And this is how body text look like. Reading even longer texts in this size should be comfortable.';
const smallBody =
  'This is like body text, yet a bit smaller. Make sense for labels that are not supposed to be as small as Caption.';

const samples = [
  { caption: 'Header 1', Text: Typography.Header1, text: 'Important Info' },
  { caption: 'Header 2', Text: Typography.Header2, text: 'Less Important Info' },
  { caption: 'Header 3', Text: Typography.Header3, text: 'Very Visible, Very Important' },
  { caption: 'Header 4', Text: Typography.Header4, text: 'Less Visible, Less Important' },
  {
    caption: 'Subtitle',
    Text: Typography.Subtitle,
    text: 'Sometimes for subheadings. Other times for elements that have just a bigger text than Body.',
  },
  { caption: 'Body', Text: Typography.Body, text: body },
  { caption: 'Body / Semi Bold', Text: Typography.Body, fontWeight: 'semiBold', text: body },
  { caption: 'Body / Bold', Text: Typography.Body, fontWeight: 'bold', text: body },
  { caption: 'Small Body', Text: Typography.SmallBody, text: smallBody },
  { caption: 'Small Body / Bold', Text: Typography.SmallBody, fontWeight: 'bold', text: smallBody },
  {
    caption: 'Small',
    Text: Typography.Small,
    text: 'Smaller then a small body text but larger than Caption. Make sense for very small labels.',
  },
  { caption: 'Caption', Text: Typography.Caption, text: 'Almost the smallest text.' },
] as const;

const openPage = () => openUrl(envText('REACT_APP_TAVO_URL'));
const Link = ({ children }: { children: string }) => (
  <Typography.Link accessibilityRole="link" onPress={openPage}>
    {children}
  </Typography.Link>
);

export const TypographyDemo = () => (
  <LibraryPage title="Typography">
    {samples.map(({ caption, Text, text, ...look }) => (
      <Fragment key={caption}>
        <Content topSpacing={16} bottomSpacing={16}>
          <Typography.Caption foreground="middleGrey">{caption}</Typography.Caption>
          <Text {...look}>{text}</Text>
        </Content>
        <Divider />
      </Fragment>
    ))}
    <Content topSpacing={16} bottomSpacing={16}>
      <Typography.Caption foreground="middleGrey">Typography Links</Typography.Caption>
      <Typography.SmallBody foreground="darkGrey">
        I accept the <Link>General Terms and Conditions</Link> as well as all the other conditions of{' '}
        <Link>vuzevuzBank AG</Link> and confirm that I have read and understood the{' '}
        <Link>Customer Information on Data Processing</Link>, the <Link>Depositor Information Sheet</Link> and the{' '}
        <Link>tax information</Link>.
      </Typography.SmallBody>
    </Content>
  </LibraryPage>
);
