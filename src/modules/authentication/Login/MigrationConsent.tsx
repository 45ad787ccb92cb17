import { useState } from 'react';
import { defineMessage, FormattedMessage, type MessageDescriptor, useIntl } from 'react-intl';
import { View } from 'react-native';
import { envText } from '@corvane/constants/environment';
import { Button } from '@kit/Button';
import { Confirm } from '@kit/Confirm';
import { Modal } from '@kit/Modal';
import { Typography } from '@kit/Typography';
import { LegalLink } from '@/components/LegalLink';
import { ButtonRow } from '@/services/modals/ButtonRow';

const acceptance: MessageDescriptor = defineMessage({
  id: '4D+G5t',
  defaultMessage: 'I accept {tavoToCorvaneLegalLink}, {tavoToCorvaneLegalLink2} and {tavoToCorvaneLegalLink3}.',
});

type MigrationConsentProps = { visible: boolean; onCancel: () => void; onAgree: (marketing: boolean) => void };

/** Asks a customer of the earlier brand to agree before the account moves. */
export function MigrationConsent({ visible, onCancel, onAgree }: MigrationConsentProps) {
  const { formatMessage } = useIntl();
  const [hasAccepted, setHasAccepted] = useState(false);
  const [marketing, setMarketing] = useState(false);
  const titles = {
    tavoToCorvaneLegalLink: formatMessage({ id: 'gjmA9h', defaultMessage: 'the terms and conditions' }),
    tavoToCorvaneLegalLink2: formatMessage({ id: 'rUDlQr', defaultMessage: 'the privacy policy' }),
    tavoToCorvaneLegalLink3: formatMessage({ id: 'qiLjyt', defaultMessage: 'the transfer notice' }),
  };
  const links = {
    tavoToCorvaneLegalLink: <LegalLink url={envText('TERMS_URL')}>{titles.tavoToCorvaneLegalLink}</LegalLink>,
    tavoToCorvaneLegalLink2: (
      <LegalLink url={envText('PRIVACY_POLICY_URL')}>{titles.tavoToCorvaneLegalLink2}</LegalLink>
    ),
    tavoToCorvaneLegalLink3: (
      <LegalLink url={envText('TRANSFER_NOTICE_URL')}>{titles.tavoToCorvaneLegalLink3}</LegalLink>
    ),
  };
  return (
    <Modal visible={visible} onDismiss={onCancel}>
      <View style={{ padding: 24, gap: 16 }}>
        <Typography.Body accessibilityRole="header" fontWeight="bold" textAlign="center">
          <FormattedMessage id="XxeMNf" defaultMessage="Transfer Tavo account to Corvane" />
        </Typography.Body>
        <Confirm label={formatMessage(acceptance, titles)} value={hasAccepted} onChange={setHasAccepted}>
          <Typography.SmallBody>
            <FormattedMessage {...acceptance} values={links} />
          </Typography.SmallBody>
        </Confirm>
        <Confirm
          label={formatMessage({
            id: 'pFokFP',
            defaultMessage: 'I would like to receive product and marketing updates from Corvane (Optional).',
          })}
          value={marketing}
          onChange={setMarketing}
        />
        <ButtonRow>
          <Button variant="hollow" size="M" onPress={onCancel}>
            {formatMessage({ id: '47FYwb', defaultMessage: 'Cancel' })}
          </Button>
          <Button size="M" disabled={!hasAccepted} onPress={() => onAgree(marketing)}>
            {formatMessage({ id: 'yJZXza', defaultMessage: 'I Agree' })}
          </Button>
        </ButtonRow>
      </View>
    </Modal>
  );
}
