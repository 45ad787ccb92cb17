import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { View } from 'react-native';
import { Appbar } from '@kit/Appbar';
import { Close } from '@kit/Icons/Close';
import { Touchable } from '@kit/Touchable';

type CardsOnboardingAppBarProps = { onPressBack?: () => void; onClosePress?: () => void; children?: ReactNode };

export function CardsOnboardingAppBar({ onPressBack, onClosePress, children }: CardsOnboardingAppBarProps) {
  const { formatMessage } = useIntl();
  return (
    <Appbar>
      {onPressBack ? (
        <Appbar.BackAction testID="onboarding-app-bar-back-action" onPress={onPressBack} />
      ) : (
        <View style={{ width: 48 }} />
      )}
      <View style={{ flex: 1, paddingHorizontal: 24 }}>{children}</View>
      <Appbar.RightContent rightMargin={32}>
        {onClosePress && (
          <Touchable
            accessibilityLabel={formatMessage({ id: 'rbrahO', defaultMessage: 'Close' })}
            hitSlop={12}
            onPress={onClosePress}
          >
            <Close.Drawing width={20} height={20} />
          </Touchable>
        )}
      </Appbar.RightContent>
    </Appbar>
  );
}
