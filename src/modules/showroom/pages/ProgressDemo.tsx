import { LinearLayout } from '@kit/LinearLayout';
import { Progress } from '@kit/Progress';
import { LibraryPage } from '../LibraryPage';
import { Section } from '../Section';

export const ProgressDemo = () => (
  <LibraryPage title="Progress">
    <LinearLayout direction="column" gap={16}>
      <Section caption="Progress—Bar">
        <Progress.Bar progress={0.5} />
        <Progress.Bar progress={0.8} />
        <Progress.Bar progress={1} />
        <Progress.Bar progress={0.2} foreground="error" />
      </Section>
      <Section caption="Progress—Circle">
        <LinearLayout gap={8}>
          <Progress.Circle size={24} progress={0.2} />
          <Progress.Circle size={24} progress={0.4} foreground="primaryAccent" />
          <Progress.Circle size={24} progress={0.6} foreground="btc" />
          <Progress.Circle size={24} progress={0.8} foreground="secondaryAccent" />
        </LinearLayout>
      </Section>
      <Section caption="Progress—Circle Snail">
        <LinearLayout gap={8}>
          <Progress.CircleSnail size={32} />
          <Progress.CircleSnail size={32} foreground="primaryAccent" />
          <Progress.CircleSnail size={32} foreground="btc" />
          <Progress.CircleSnail size={32} foreground="secondaryAccent" />
        </LinearLayout>
      </Section>
    </LinearLayout>
  </LibraryPage>
);
