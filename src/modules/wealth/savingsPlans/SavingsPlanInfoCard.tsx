import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { FormattedMessage, useIntl } from 'react-intl';
import { type SavingsPlanCurrency, SavingsPlansInterval } from '@corvane/constants/api';
import type { BottomSheetHandle } from '@kit/BottomSheetModalV2';
import { Card } from '@kit/Card';
import { Content } from '@kit/Content';
import { ChevronRight } from '@kit/Icons/ChevronRight';
import { Delete } from '@kit/Icons/Delete';
import { Edit } from '@kit/Icons/Edit';
import { FailBallIcon } from '@kit/Icons/FailBallIcon';
import { IconSize } from '@kit/Icons/IconSize';
import { Touchable } from '@kit/Touchable';
import { Typography } from '@kit/Typography';
import { useBottomSheetActionsModal } from '@/services/modals/useBottomSheetActionsModal';
import { useNotifications } from '@/services/notifications/useNotifications';
import type { SavingsPlan } from '../routes';
import { toEuros } from './amount';
import { getIllustration } from './illustrations';
import { getCurrencyLabels, getIntervalLabels } from './labels';
import { SavingsPlanInfoCardCreate } from './SavingsPlanInfoCardCreate';
import { SavingsPlanInfoCardDeleteModal } from './SavingsPlanInfoCardDeleteModal';

type SavingsPlanInfoCardProps = { currency: SavingsPlanCurrency; savingsPlan?: SavingsPlan };

/** The plan of a currency, or the offer to start one. */
export const SavingsPlanInfoCard = ({ currency, savingsPlan }: SavingsPlanInfoCardProps) =>
  savingsPlan ? (
    <PlanCard currency={currency} savingsPlan={savingsPlan} />
  ) : (
    <SavingsPlanInfoCardCreate currency={currency} />
  );

function PlanCard({ currency, savingsPlan }: Required<SavingsPlanInfoCardProps>) {
  const intl = useIntl();
  const deleteModal = useRef<BottomSheetHandle>(null);
  const openActions = useManageActions(currency, savingsPlan, () => deleteModal.current?.open());
  const { id, amount, executionInterval, nextExecutionTimestamp, isEnable } = savingsPlan;
  const interval =
    executionInterval === SavingsPlansInterval.MONTHLY
      ? intl.formatMessage(
          { id: 'aWCh5a', defaultMessage: 'Monthly {day}' },
          { day: new Date(nextExecutionTimestamp).getDate() },
        )
      : getIntervalLabels(intl)[executionInterval];
  return (
    <>
      <Content windowHorizontalInset topMargin={24}>
        <Card
          size="M"
          background="#FFFFFF"
          title={getCurrencyLabels(intl)[currency]}
          icon={isEnable === false && <DisabledMark />}
          description={[`${toEuros(amount)} €`, interval].filter(Boolean).join(' | ')}
          illustration={getIllustration(currency)}
          primaryCtaText={intl.formatMessage({ id: '0Azlrb', defaultMessage: 'Manage' })}
          onPrimaryCtaPress={openActions}
        />
      </Content>
      <SavingsPlanInfoCardDeleteModal currency={currency} savingsPlanId={id} bottomSheetModalRef={deleteModal} />
    </>
  );
}

function DisabledMark() {
  const notifications = useNotifications();
  const explanation = useIntl().formatMessage({ id: '/9oO8B', defaultMessage: 'This plan is disabled' });
  return (
    <Touchable accessibilityLabel={explanation} hitSlop={14} onPress={() => notifications.info(explanation)}>
      <FailBallIcon size={IconSize.S} />
    </Touchable>
  );
}

function useManageActions(currency: SavingsPlanCurrency, savingsPlan: SavingsPlan, openDeleteModal: () => void) {
  const { formatMessage } = useIntl();
  const { navigate } = useNavigation();
  const { openBottomSheetActionModal, closeBottomSheetActionModal } = useBottomSheetActionsModal();
  const edit = () => {
    const { id, executionInterval: interval, nextExecutionTimestamp } = savingsPlan;
    const startDate = new Date(nextExecutionTimestamp).toISOString();
    navigate('EditSavingsPlanDetailsScreen', {
      savingsPlan: { ...savingsPlan, currency, interval, startDate },
      savingsPlanId: id,
    });
    setTimeout(closeBottomSheetActionModal, 0);
  };
  const rightIcon = <ChevronRight size={IconSize.S} />;
  return () =>
    openBottomSheetActionModal([
      {
        leftIcon: <Edit size={IconSize.L} />,
        title: (
          <Typography.ListItem.Title fontWeight="semiBold">
            <FormattedMessage id="wEQDC6" defaultMessage="Edit" />
          </Typography.ListItem.Title>
        ),
        description: formatMessage({ id: 'P2FO+I', defaultMessage: 'Edit Savings Plan' }),
        rightIcon,
        onPress: edit,
      },
      {
        leftIcon: <Delete size={IconSize.L} color="error" />,
        title: (
          <Typography.ListItem.Title fontWeight="semiBold" foreground="error">
            <FormattedMessage id="K3r6DQ" defaultMessage="Delete" />
          </Typography.ListItem.Title>
        ),
        description: formatMessage({ id: 'Yym9sv', defaultMessage: 'Delete Savings Plan' }),
        rightIcon,
        onPress: () => {
          openDeleteModal();
          closeBottomSheetActionModal();
        },
      },
    ]);
}
