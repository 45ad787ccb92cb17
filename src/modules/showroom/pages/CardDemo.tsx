import { View } from 'react-native';
import { Card } from '@kit/Card';
import { LinearLayout } from '@kit/LinearLayout';
import { LibraryPage } from '../LibraryPage';
import { Section } from '../Section';

const doNothing = () => {};
const illustration = <View style={{ width: 60, height: 100, backgroundColor: '#ff8c5a' }} />;
const large = {
  size: 'L',
  background: 'primaryGreen',
  title: 'Lorem Ipsum is simply dummy text',
  description: 'Lorem Ipsum is simply dummy text of the printing and typesetting industry',
  primaryCtaText: 'Primary',
  onPrimaryCtaPress: doNothing,
  secondaryCtaText: 'Secondary',
  onSecondaryCtaPress: doNothing,
} as const;

export const CardDemo = () => (
  <LibraryPage title="Card">
    <LinearLayout direction="column" gap={16}>
      <Section caption="Large with Illustration">
        <Card {...large} illustration={illustration} />
      </Section>
      <Section caption="Large without Illustration">
        <Card {...large} />
      </Section>
      <Section caption="Small">
        <Card
          size="S"
          background="primaryGreen"
          title="Title"
          description="Lorem Ipsum is simply dummy text"
          illustration={illustration}
          primaryCtaText="Primary"
          onPrimaryCtaPress={doNothing}
        />
      </Section>
    </LinearLayout>
  </LibraryPage>
);
