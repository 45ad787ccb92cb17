import type { ComponentType } from 'react';
import { View } from 'react-native';
import { Icon } from '@kit/Icon';
import { LinearLayout } from '@kit/LinearLayout';
import { legacyIconFamilies } from '@kit/legacyIcons/families';
import { HomeIcon } from '@kit/legacyIcons/HomeIcon';
import type { LegacyIconProps } from '@kit/legacyIcons/legacyIcon';
import { LibraryPage } from '../LibraryPage';
import { Section } from '../Section';

type LegacyIcon = ComponentType<LegacyIconProps>;

const plain = (size: number) =>
  function PlainIcon({ icon: LegacyIcon }: { icon: LegacyIcon }) {
    return <LegacyIcon size={size} foreground="darkerText" />;
  };

const HeldIcon = ({ icon }: { icon: LegacyIcon }) => (
  <View style={{ marginRight: 8, marginBottom: 8 }}>
    <Icon
      IconComponent={icon}
      spacing={12}
      borderWidth={2}
      borderForeground="primaryBlue"
      background="whitestWhite"
      foreground="primaryBlue"
      SubiconComponent={icon}
      subiconPosition="bottom-right"
      subiconBackground="whitestWhite"
      subiconBackgroundAlpha={1}
      subiconForeground="primaryBlue"
      subiconBorderWidth={2}
    />
  </View>
);

const PressableIcon = ({ icon, name }: { icon: LegacyIcon; name: string }) => (
  <View style={{ marginRight: 8, marginBottom: 8 }}>
    <Icon
      IconComponent={icon}
      spacing={12}
      background="secondaryAccent"
      foreground="whitestWhite"
      SubiconComponent={HomeIcon}
      subiconPosition="bottom-right"
      subiconBackgroundAlpha={0.5}
      accessibilityLabel={name}
      onPress={() => {}}
    />
  </View>
);

const { icons18, icons20, smallIcons, icons28, mediumIcons, transactionIcons, fancyIllustrations } = legacyIconFamilies;

const sections: {
  caption: string;
  icons: Record<string, LegacyIcon>;
  Item: ComponentType<{ icon: LegacyIcon; name: string }>;
}[] = [
  { caption: 'Icons—18x18', icons: icons18, Item: plain(18) },
  { caption: 'Icons—20x20', icons: icons20, Item: plain(20) },
  { caption: 'Icons—24x24', icons: smallIcons, Item: plain(24) },
  { caption: 'Icons—28x28', icons: icons28, Item: plain(28) },
  { caption: 'Icons—32x32', icons: mediumIcons, Item: plain(32) },
  { caption: 'Icons—32x32 (wrapped in Icon component)', icons: mediumIcons, Item: HeldIcon },
  { caption: 'Icons—32x32 (wrapped in Icon component & touchable)', icons: mediumIcons, Item: PressableIcon },
  { caption: 'Icons—48x48', icons: transactionIcons, Item: plain(48) },
  { caption: 'Icons—192x192', icons: fancyIllustrations, Item: plain(192) },
];

export const DeprecatedIconsDemo = () => (
  <LibraryPage title="DeprecatedIcons">
    <LinearLayout direction="column" gap={16}>
      {sections.map(({ caption, icons, Item }) => (
        <Section key={caption} caption={caption}>
          <View style={{ flexDirection: 'row', flexWrap: 'wrap' }}>
            {Object.entries(icons).map(([name, icon]) => (
              <Item key={name} icon={icon} name={name} />
            ))}
          </View>
        </Section>
      ))}
    </LinearLayout>
  </LibraryPage>
);
