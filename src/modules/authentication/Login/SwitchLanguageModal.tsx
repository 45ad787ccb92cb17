import { useIntl } from 'react-intl';
import { View } from 'react-native';
import { Modal } from '@kit/Modal';
import { Radio } from '@kit/Radio';
import { Touchable } from '@kit/Touchable';
import { Typography } from '@kit/Typography';
import { useUpdateLocaleStateProtectedMutation } from '@/graphql/generated/locale';
import { languageNames } from '@/i18n/languageNames';

type SwitchLanguageModalProps = { visible: boolean; onClose: () => void };

export function SwitchLanguageModal({ visible, onClose }: SwitchLanguageModalProps) {
  const { formatMessage, locale: current } = useIntl();
  const [updateLocale] = useUpdateLocaleStateProtectedMutation();
  const choose = async (locale: string) => {
    await updateLocale({ variables: { locale } });
    onClose();
  };
  return (
    <Modal visible={visible} onDismiss={onClose}>
      <View role="radiogroup" style={{ paddingVertical: 8 }}>
        {(['en', 'de'] as const).map((locale) => (
          <Touchable
            key={locale}
            accessibilityRole="radio"
            aria-checked={locale === current}
            testID={`locale-radio-item-${locale}`}
            enableRipple
            onPress={() => choose(locale)}
            style={{
              flexDirection: 'row',
              alignItems: 'center',
              justifyContent: 'space-between',
              paddingLeft: 24,
              paddingRight: 14,
              paddingVertical: 6,
            }}
          >
            <Typography.Body>{formatMessage(languageNames[locale])}</Typography.Body>
            <Radio size={24} checked={locale === current} />
          </Touchable>
        ))}
      </View>
    </Modal>
  );
}
