import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { FormattedMessage, useIntl } from 'react-intl';
import { Pressable, View } from 'react-native';
import { Currency } from '@corvane/constants/api';
import { Button } from '@kit/Button';
import { Content } from '@kit/Content';
import { Page } from '@kit/Page';
import { Radio, RadioButtonSize } from '@kit/Radio';
import { ScrollView } from '@kit/ScrollView';
import { Select } from '@kit/Select';
import { Typography } from '@kit/Typography';
import type { CardOrder } from '../routes';
import { useCardLimits } from './useCardLimits';

const accounts = [Currency.EUR, Currency.BTC, Currency.ETH, Currency.USDC].map((code) => ({
  label: code,
  value: code,
}));

/** The first step of an order: which card, and the account that it spends from. */
export function PickCardTypeScreen() {
  const { formatMessage } = useIntl();
  const { goBack, navigate } = useNavigation();
  const { hasPhysicalCard, canCreateCardType } = useCardLimits();
  const [type, setType] = useState<CardOrder['type']>(hasPhysicalCard ? 'VIRTUAL' : 'PHYSICAL');
  const [currency, setCurrency] = useState<Currency>(Currency.EUR);
  const openNextStep = () =>
    navigate(type === 'PHYSICAL' ? 'CardAddressScreen' : 'Create3DSScreen', { type, currency, flow: 'CREATE' });
  const optionOf = (option: CardOrder['type']) => ({
    isSelected: type === option,
    isDisabled: !canCreateCardType(option),
    onSelect: () => setType(option),
  });
  return (
    <Page.WithHeader onBackPress={goBack}>
      <ScrollView>
        <Content windowHorizontalInset topSpacing={16} bottomSpacing={16} gap={24}>
          <Typography.Header3>
            <FormattedMessage id="OEu2gb" defaultMessage="Pick your card" />
          </Typography.Header3>
          <CardTypeOption
            {...optionOf('PHYSICAL')}
            title={formatMessage({ id: 'J5Yeg2', defaultMessage: 'Physical card (Beta)' })}
            description={formatMessage({
              id: 'QSqIga',
              defaultMessage:
                'Hold crypto in your hands! Order a physical card and have it shipped to your doorstep. €9.99 fee applies and you can choose between tracked (€4.99) or express delivery (€39.99).',
            })}
          />
          <CardTypeOption
            {...optionOf('VIRTUAL')}
            title={formatMessage({ id: 'q+LtHd', defaultMessage: 'Virtual card' })}
            description={formatMessage({
              id: 'y0gJai',
              defaultMessage:
                'Instant access, no wait! Create a virtual card for seamless online payments. €0.99 fee applies.',
            })}
          />
          <View style={{ gap: 8 }}>
            <Typography.Body fontWeight="bold">
              <FormattedMessage id="Rr/uq8" defaultMessage="Account to link" />
            </Typography.Body>
            <Select
              accessibilityLabel={formatMessage({ id: 'Rr/uq8', defaultMessage: 'Account to link' })}
              options={accounts}
              value={currency}
              onChange={setCurrency}
            />
            <Typography.SmallBody foreground="darkGrey">
              <FormattedMessage
                id="DzWg2I"
                defaultMessage="Note: the linked account should have enough funds to cover the card fee."
              />
            </Typography.SmallBody>
          </View>
        </Content>
      </ScrollView>
      <Content windowHorizontalInset topSpacing={16} bottomSpacing={24} gap={12}>
        <Button disabled={!canCreateCardType(type)} onPress={openNextStep}>
          {formatMessage({ id: 'acrOoz', defaultMessage: 'Continue' })}
        </Button>
        <Button variant="hollow" onPress={() => navigate('TopUpScreen')}>
          {formatMessage({ id: 'GkENji', defaultMessage: 'Top up funds' })}
        </Button>
      </Content>
    </Page.WithHeader>
  );
}

type CardTypeOptionProps = {
  title: string;
  description: string;
  isSelected: boolean;
  isDisabled: boolean;
  onSelect: () => void;
};

const CardTypeOption = ({ title, description, isSelected, isDisabled, onSelect }: CardTypeOptionProps) => (
  <View style={{ flexDirection: 'row', alignItems: 'flex-start', gap: 4, marginLeft: -10 }}>
    <Radio
      size={RadioButtonSize.medium}
      accessibilityLabel={title}
      checked={isSelected}
      disabled={isDisabled}
      onPress={onSelect}
    />
    <Pressable accessible={false} tabIndex={-1} onPress={onSelect} style={{ flex: 1, paddingTop: 12, gap: 4 }}>
      <Typography.Body fontWeight="bold">{title}</Typography.Body>
      <Typography.Body>{description}</Typography.Body>
    </Pressable>
  </View>
);
