import { useNavigation } from '@react-navigation/native';
import type { ComponentProps } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Content } from '@kit/Content';
import { Page } from '@kit/Page';
import { ScrollView } from '@kit/ScrollView';

type LibraryPageProps = ComponentProps<typeof Page.WithAppbar> & {
  flex?: number;
  contentContainerStyle?: StyleProp<ViewStyle>;
};

/** The frame of the showroom's pages. */
export function LibraryPage({
  spacing = 16,
  windowHorizontalInset = true,
  flex = 1,
  contentContainerStyle,
  children,
  ...pageProps
}: LibraryPageProps) {
  const { goBack } = useNavigation();
  return (
    <Page.WithAppbar onBackPress={goBack} flex={flex} {...pageProps}>
      <ScrollView keyboardShouldPersistTaps="always" contentContainerStyle={contentContainerStyle}>
        <Content spacing={spacing} windowHorizontalInset={windowHorizontalInset} flex={flex}>
          {children}
        </Content>
      </ScrollView>
    </Page.WithAppbar>
  );
}
