import { Content } from '@kit/Content';
import { Icon } from '@kit/Icon';
import { BankTransfer } from '@kit/Icons/BankTransfer';
import { Receive } from '@kit/Icons/Receive';
import { Send } from '@kit/Icons/Send';
import { LinearLayout } from '@kit/LinearLayout';
import { Pressable } from '@kit/Pressable';
import { Touchable } from '@kit/Touchable';
import { Typography } from '@kit/Typography';
import { LibraryPage } from '../LibraryPage';
import { Section } from '../Section';

const targets = [
  { text: 'Send', RegistryIcon: Send },
  { text: 'Receive', RegistryIcon: Receive },
  { text: 'Transfer', RegistryIcon: BankTransfer },
];

const PressTargets = ({ PressArea }: { PressArea: typeof Touchable | typeof Pressable }) => (
  <LinearLayout gap={8}>
    {targets.map(({ text, RegistryIcon }) => (
      <PressArea key={text} enableRipple spacing={12} foreground="text" borderRadius={8} onPress={() => {}}>
        <LinearLayout direction="column" gap={8} alignItems="center">
          <Icon spacing={12} background="white">
            <RegistryIcon />
          </Icon>
          <Typography.SmallBody>{text}</Typography.SmallBody>
        </LinearLayout>
      </PressArea>
    ))}
  </LinearLayout>
);

export const TouchableDemo = () => (
  <LibraryPage title="Touchable / Pressable">
    <Section caption="Touchable with icon & text">
      <PressTargets PressArea={Touchable} />
    </Section>
    <Content topSpacing={24} />
    <Section caption="Pressable with icon & text">
      <PressTargets PressArea={Pressable} />
    </Section>
  </LibraryPage>
);
