import { Banner } from '@kit/Banner';
import { BannerAddIcon } from '@kit/legacyIcons/BannerAddIcon';
import { LinearLayout } from '@kit/LinearLayout';
import { LibraryPage } from '../LibraryPage';
import { Section } from '../Section';

const doNothing = () => {};

export const BannerDemo = () => (
  <LibraryPage title="Banner">
    <LinearLayout direction="column" gap={16}>
      <Section caption="Default Banner">
        <Banner onPress={doNothing}>Some banner text here</Banner>
      </Section>
      <Section caption="Custom Style Banner">
        <Banner icon={BannerAddIcon} background="primaryOrange" foreground="white" onPress={doNothing}>
          Some custom style banner
        </Banner>
      </Section>
    </LinearLayout>
  </LibraryPage>
);
