import { useIntl } from 'react-intl';
import { Modal, Pressable } from 'react-native';
import { Content } from '@kit/Content';
import { Colors } from '@kit/tokens/Colors';
import { Touchable } from '@kit/Touchable';
import { Typography } from '@kit/Typography';
import { useUpdateLocaleStateProtectedMutation } from '@/graphql/generated/locale';

export function SwitchLanguageModal({ onClose }: { onClose: () => void }) {
  const { formatMessage, locale: current } = useIntl();
  const [updateLocale] = useUpdateLocaleStateProtectedMutation();
  const languages = [
    { locale: 'en', name: formatMessage({ id: 'WkrNSk', defaultMessage: 'English' }) },
    { locale: 'de', name: formatMessage({ id: 'U/NPbq', defaultMessage: 'German' }) },
  ];
  const choose = async (locale: string) => {
    await updateLocale({ variables: { locale } });
    onClose();
  };
  return (
    <Modal transparent animationType="fade" onRequestClose={onClose}>
      <Pressable
        accessible={false}
        onPress={onClose}
        style={{ flex: 1, justifyContent: 'center', padding: 24, backgroundColor: Colors.getWithAlpha('black', 0.5) }}
      >
        <Content background="backgroundLight" spacing={16}>
          {languages.map(({ locale, name }) => (
            <Touchable
              key={locale}
              accessibilityRole="radio"
              accessibilityState={{ checked: locale === current }}
              testID={`locale-radio-item-${locale}`}
              spacing={16}
              onPress={() => choose(locale)}
            >
              <Typography.Body fontSize={16} fontWeight={locale === current ? 'bold' : 'regular'}>
                {name}
              </Typography.Body>
            </Touchable>
          ))}
        </Content>
      </Pressable>
    </Modal>
  );
}
