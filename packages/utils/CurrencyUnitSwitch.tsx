import { useEffect } from 'react';
import { View } from 'react-native';
import { Button } from '@kit/Button';
import type { BitcoinUnit } from './CurrencyIdentifier';

type CurrencyUnitSwitchProps = {
  selectedUnit?: BitcoinUnit;
  onUnitChange: (unit: BitcoinUnit) => void;
  enabledUnits?: BitcoinUnit[];
};

/** Chooses the unit in which a bitcoin amount is typed: satoshis, unless the caller starts with another. */
export function CurrencyUnitSwitch({
  selectedUnit,
  onUnitChange,
  enabledUnits = ['SATS', 'BTC'],
}: CurrencyUnitSwitchProps) {
  useEffect(() => {
    if (!selectedUnit) onUnitChange('SATS');
    // eslint-disable-next-line react-hooks/exhaustive-deps -- only when it first shows
  }, []);
  return (
    <View role="radiogroup" style={{ flexDirection: 'row', gap: 8 }}>
      {enabledUnits.map((unit) => (
        <Button
          key={unit}
          size="S"
          hitSlop={6}
          variant={unit === selectedUnit ? 'solid' : 'borderless'}
          role="radio"
          aria-checked={unit === selectedUnit}
          onPress={() => onUnitChange(unit)}
        >
          {unit}
        </Button>
      ))}
    </View>
  );
}
