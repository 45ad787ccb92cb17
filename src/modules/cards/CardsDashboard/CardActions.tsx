import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { Pressable, View } from 'react-native';
import { Add } from '@kit/Icons/Add';
import { Hide } from '@kit/Icons/Hide';
import { Show } from '@kit/Icons/Show';
import { TransactionHistory } from '@kit/Icons/TransactionHistory';
import { Colors } from '@kit/tokens/Colors';
import { Typography } from '@kit/Typography';

type CardActionsProps = { isActive: boolean; areDetailsShown: boolean; onDetailsPress: () => void };

export function CardActions({ isActive, areDetailsShown, onDetailsPress }: CardActionsProps) {
  const { formatMessage } = useIntl();
  const { navigate } = useNavigation();
  return (
    <View style={{ flexDirection: 'row', justifyContent: 'center', gap: 16, paddingHorizontal: 24 }}>
      <CardAction
        icon={areDetailsShown ? <Hide size="M" /> : <Show size="M" />}
        label={
          areDetailsShown
            ? formatMessage({ id: 'jBYmhn', defaultMessage: 'Hide Details' })
            : formatMessage({ id: 's2XIgr', defaultMessage: 'Show details' })
        }
        isDisabled={!isActive}
        onPress={onDetailsPress}
      />
      <CardAction
        icon={<Add size="M" />}
        label={formatMessage({ id: 'vGbTZv', defaultMessage: 'Top up card' })}
        onPress={() => navigate('TopUpScreen')}
      />
      <CardAction
        icon={<TransactionHistory size="M" />}
        label={formatMessage({ id: 'djJp6c', defaultMessage: 'History' })}
        isDisabled={!isActive}
        onPress={() => navigate('CardTransactionsList')}
      />
    </View>
  );
}

type CardActionProps = { icon: ReactNode; label: string; isDisabled?: boolean; onPress: () => void };

const CardAction = ({ icon, label, isDisabled = false, onPress }: CardActionProps) => (
  <Pressable
    role="button"
    aria-label={label}
    disabled={isDisabled}
    hitSlop={16}
    onPress={onPress}
    style={({ pressed }) => ({ flex: 1, alignItems: 'center', gap: 8, opacity: isDisabled || pressed ? 0.5 : 1 })}
  >
    <View
      style={{
        alignItems: 'center',
        justifyContent: 'center',
        width: 48,
        height: 48,
        borderWidth: 1,
        borderRadius: 24,
        borderColor: Colors.get('primaryBlack'),
      }}
    >
      {icon}
    </View>
    <Typography.SmallBody textAlign="center">{label}</Typography.SmallBody>
  </Pressable>
);
