import { useApolloClient } from '@apollo/client/react';
import { useFocusEffect, useNavigation, useRoute } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { PriceAlertStatus } from '@corvane/constants/api';
import type { CryptoCurrency } from '@corvane/constants/assets';
import { usePrevious } from '@corvane/utils/usePrevious';
import { useUserNotificationsConfigMapQuery } from '@/graphql/generated/device';
import {
  type GetUserPriceAlertsQuery,
  useGetPriceAlertsConfigQuery,
  useGetUserPriceAlertsQuery,
} from '@/graphql/generated/prices';
import { sendErrorToSentry, Squads } from '@/services/errorHandling/sendErrorToSentry';
import { refreshScreens } from '@/services/graphql/refreshScreens';
import { useDeletePriceAlertModal } from '../modals/useDeletePriceAlertModal';
import type { PriceAlertsRoute } from '../routes';
import { useUpdatePushSwitches } from '@/services/priceAlerts/useUpdatePushSwitches';
import { currencyByFilter, CurrencyFilterOptions, filterByCurrency } from './currencyFilter';

export type PriceAlert = NonNullable<GetUserPriceAlertsQuery['getUserPriceAlerts']>[number];

const createdAt = (alert: PriceAlert) => Date.parse(alert.createdAt ?? '') || 0;

export function usePriceAlertsScreen() {
  const { navigate, goBack } = useNavigation();
  const client = useApolloClient();
  const { currency, overrideBackButton, assetType } = useRoute<PriceAlertsRoute<'PriceAlertsScreen'>>().params ?? {};
  const [currencyFilter, setCurrencyFilter] = useState<CurrencyFilterOptions>(
    currency ? filterByCurrency[currency] : CurrencyFilterOptions.ALL,
  );
  const [isCurrencySelectionModalOpen, setIsCurrencySelectionModalOpen] = useState(false);
  const [isRefetching, setIsRefetching] = useState(false);

  const filteredCurrency = currencyByFilter[currencyFilter];
  const alerts = useGetUserPriceAlertsQuery({
    variables: { input: { status: PriceAlertStatus.ENABLED, currency: filteredCurrency } },
    fetchPolicy: 'network-only',
  });
  const config = useGetPriceAlertsConfigQuery();
  const notifications = useUserNotificationsConfigMapQuery();
  const updatePushSwitches = useUpdatePushSwitches();
  const loadedAlerts = alerts.data?.getUserPriceAlerts;
  const userPriceAlerts = [...(loadedAlerts ?? [])].sort((first, second) => createdAt(second) - createdAt(first));

  const { refetch } = alerts;
  useFocusEffect(
    useCallback(() => {
      setIsRefetching(true);
      refetch()
        .catch(() => {})
        .finally(() => setIsRefetching(false));
    }, [refetch]),
  );

  const { isDeletePriceAlertModalVisible } = useDeletePriceAlertModal();
  const wasDeletePriceAlertModalVisible = usePrevious(isDeletePriceAlertModalVisible);
  useEffect(() => {
    if (wasDeletePriceAlertModalVisible && !isDeletePriceAlertModalVisible) refreshScreens(client);
  }, [client, isDeletePriceAlertModalVisible, wasDeletePriceAlertModalVisible]);

  const enableAlertMessages = async () => {
    const { user } = notifications.data ?? {};
    const { transaction, userPriceAlerts: isOn } = user?.pushNotificationsConfigMap ?? {};
    if (!isOn) await updatePushSwitches(user, { transaction, userPriceAlerts: true });
  };

  const goSetAlertForCurrency = (chosen: CryptoCurrency) => {
    enableAlertMessages().catch((error) =>
      sendErrorToSentry({ squad: Squads.OG, error, componentName: 'usePriceAlertsScreen' }),
    );
    const userAlertValues = userPriceAlerts.filter((alert) => alert.currency === chosen).map(({ value }) => value);
    navigate('SetAlertScreen', {
      currency: chosen,
      userAlertValues,
      config: config.data?.getPriceAlertsConfig ?? undefined,
    });
    setCurrencyFilter(CurrencyFilterOptions.ALL);
    setIsCurrencySelectionModalOpen(false);
  };

  return {
    loading: isRefetching || alerts.loading || config.loading || notifications.loading,
    error: loadedAlerts ? undefined : alerts.error,
    userPriceAlerts,
    currencyFilter,
    setCurrencyFilter,
    isCurrencySelectionModalOpen,
    closeCurrencySelectionModal: () => setIsCurrencySelectionModalOpen(false),
    goSetAlertForCurrency,
    onSetAlertButtonPress: () =>
      filteredCurrency ? goSetAlertForCurrency(filteredCurrency) : setIsCurrencySelectionModalOpen(true),
    goBack: () =>
      overrideBackButton
        ? navigate('Hub', { screen: 'Home', params: { screen: 'PortfolioAssetDetails', params: { assetType } } })
        : goBack(),
  };
}
