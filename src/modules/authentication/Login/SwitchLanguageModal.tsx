import { useIntl } from 'react-intl';
import { Modal } from '@kit/Modal';
import { Touchable } from '@kit/Touchable';
import { Typography } from '@kit/Typography';
import { useUpdateLocaleStateProtectedMutation } from '@/graphql/generated/locale';

type SwitchLanguageModalProps = { visible: boolean; onClose: () => void };

export function SwitchLanguageModal({ visible, onClose }: SwitchLanguageModalProps) {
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
    <Modal visible={visible} onDismiss={onClose}>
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
    </Modal>
  );
}
