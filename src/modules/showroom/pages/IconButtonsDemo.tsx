import type { ComponentProps } from 'react';
import { TouchableOpacity, View } from 'react-native';
import { IconButton } from '@kit/IconButton';
import { BuyCrypto } from '@kit/Icons/BuyCrypto';
import { Card } from '@kit/Icons/Card';
import { StandingOrder } from '@kit/Icons/StandingOrder';
import { ArrowLeftIcon } from '@kit/legacyIcons/ArrowLeftIcon';
import { ControlIcon } from '@kit/legacyIcons/ControlIcon';
import { HomeIcon } from '@kit/legacyIcons/HomeIcon';
import { LinearLayout } from '@kit/LinearLayout';
import { type ColorName, Colors } from '@kit/tokens/Colors';
import { Typography } from '@kit/Typography';
import { LibraryPage } from '../LibraryPage';
import { Section } from '../Section';
import { ActionButton } from './IconButtonsDemo/ActionButton';

const doNothing = () => {};

const buttons = [
  { name: 'Back', color: 'darkerText', icon: <ArrowLeftIcon size={24} color={Colors.get('darkerText')} /> },
  { name: 'Home', color: 'secondaryAccent', icon: <HomeIcon size={24} foreground="secondaryAccent" /> },
  { name: 'Home', color: 'alertOrange', icon: <HomeIcon size={24} foreground="alertOrange" /> },
  { name: 'Menu', color: 'successGreen', icon: <ControlIcon size={24} foreground="successGreen" /> },
] as const;

type Look = (color: ColorName) => Omit<ComponentProps<typeof IconButton>, 'children'>;

const looks: { caption: string; width: number; look: Look }[] = [
  {
    caption: 'Icon Buttons',
    width: 56,
    look: (color) => ({ background: color, backgroundAlpha: 0.1, foreground: color }),
  },
  { caption: 'Icon Buttons—Without Background', width: 56, look: (color) => ({ foreground: color }) },
  {
    caption: 'Icon Buttons—Without Background & With Border',
    width: 56,
    look: (color) => ({ foreground: color, border: color }),
  },
  {
    caption: 'Icon Buttons—Small',
    width: 40,
    look: (color) => ({ size: 40, background: color, backgroundAlpha: 0.1, foreground: color }),
  },
];

export const IconButtonsDemo = () => (
  <LibraryPage title="Icon Buttons">
    <LinearLayout direction="column" gap={16}>
      {looks.map(({ caption, width, look }) => (
        <Section key={caption} caption={caption}>
          <LinearLayout gap={8} templateDefault={{ type: 'px', value: width }}>
            {buttons.map(({ name, color, icon }) => (
              <IconButton key={color} {...look(color)} accessibilityLabel={name} onPress={doNothing}>
                {icon}
              </IconButton>
            ))}
          </LinearLayout>
        </Section>
      ))}
      <Section caption="Action buttons">
        <LinearLayout gap={8}>
          <ActionButton Icon={StandingOrder} onPress={doNothing} />
          <ActionButton Icon={BuyCrypto} label="Label" onPress={doNothing} />
          <ActionButton Icon={BuyCrypto} label="Custom Colour" foreground="success" onPress={doNothing} />
          <ActionButton
            button={
              <TouchableOpacity accessible={false} focusable={false}>
                <View
                  style={{
                    width: 32,
                    height: 32,
                    backgroundColor: '#BADA55',
                    borderTopLeftRadius: 16,
                    borderBottomRightRadius: 16,
                  }}
                />
              </TouchableOpacity>
            }
            label="Custom Button"
            onPress={doNothing}
          />
          <ActionButton
            Icon={Card}
            label={
              <Typography.Body foreground="primaryAccent" textAlign="center">
                Custom Label
              </Typography.Body>
            }
            onPress={doNothing}
          />
        </LinearLayout>
      </Section>
    </LinearLayout>
  </LibraryPage>
);
