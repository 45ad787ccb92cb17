import { useNavigation } from '@react-navigation/native';
import { useIntl } from 'react-intl';
import { envText } from '@corvane/constants/environment';
import { isSmallDevice } from '@corvane/utils/screenClasses';
import { PhoneWarning } from '@kit/illustrations/PhoneWarning';
import { FooterButton } from '../components/FooterButton';
import { StatusPage } from './StatusPage';

export function KYCRejectedFinalScreen() {
  const { formatMessage } = useIntl();
  const { navigate } = useNavigation();
  const advice = formatMessage({ id: 'uMO64d', defaultMessage: 'If you have any questions, please contact ' });
  return (
    <StatusPage
      Picture={PhoneWarning}
      title={formatMessage({ id: 'prkVxr', defaultMessage: 'Sorry, we couldn’t verify your account' })}
      explanation={`${advice}${envText('SUPPORT_EMAIL')}`}
      helpLabel={formatMessage({ id: '5CI3KH', defaultMessage: 'Contact support' })}
      footerContent={
        <FooterButton size={isSmallDevice ? 'M' : 'L'} onPress={() => navigate('Home')}>
          {formatMessage({ id: 'aIRWQB', defaultMessage: 'Back to home' })}
        </FooterButton>
      }
    />
  );
}
