import type { ReactNode } from 'react';
import { FormattedMessage } from 'react-intl';
import { View } from 'react-native';
import { Divider } from '@kit/Divider';
import { Typography } from '@kit/Typography';

/** Euro cents. */
const CARD_FEE = 999;
const shippingFees = { TRACKED: 499, EXPRESS: 3999 };

export type DispatchMethod = keyof typeof shippingFees;

const inEuros = (cents: number) => `€${(cents / 100).toFixed(2)}`;

/** What a physical card costs with its shipping. */
export function OrderFee({ dispatchMethod }: { dispatchMethod?: DispatchMethod }) {
  const shippingFee = dispatchMethod ? shippingFees[dispatchMethod] : 0;
  const total = <FormattedMessage id="U1Dfbe" defaultMessage="Total Order Fee" />;
  return (
    <View style={{ gap: 12 }}>
      <Divider />
      <Typography.Body fontWeight="bold">{total}</Typography.Body>
      <Typography.SmallBody>
        <FormattedMessage id="ZPa6ka" defaultMessage="The total amount will be deducted from your crypto wallet." />
      </Typography.SmallBody>
      <Row label={<FormattedMessage id="g4GWn+" defaultMessage="Card fee" />} cents={CARD_FEE} />
      <Row label={<FormattedMessage id="g6AnYO" defaultMessage="Shipping fee" />} cents={shippingFee} />
      <Divider />
      <Row isTotal label={total} cents={CARD_FEE + shippingFee} />
    </View>
  );
}

const Row = ({ label, cents, isTotal }: { label: ReactNode; cents: number; isTotal?: boolean }) => (
  <View style={{ flexDirection: 'row', justifyContent: 'space-between', gap: 16 }}>
    <Typography.Body fontWeight={isTotal ? 'bold' : undefined}>{label}</Typography.Body>
    <Typography.Body fontWeight={isTotal ? 'bold' : undefined}>{inEuros(cents)}</Typography.Body>
  </View>
);
