import type { ReactNode } from 'react';
import { Circle, G, Path } from 'react-native-svg';
import { blue, coinNavy, paleBlue } from './blues';
import { bitcoinSign, euroSign } from './moneySigns';
import { arc } from './shapes';

type SketchedCoinProps = { at: string; hasWholeRim?: boolean; children?: ReactNode };

/** A coin of radius 29 whose outlines have gaps. */
export const SketchedCoin = ({ at, hasWholeRim = true, children }: SketchedCoinProps) => (
  <G transform={at}>
    <Circle r={29} fill={paleBlue} />
    <Circle r={21.5} fill="#FEFEFE" />
    <Path
      stroke={coinNavy}
      strokeWidth={3}
      d={arc(0, 0, 21.5, 221, 254) + arc(0, 0, 21.5, 269, 275) + arc(0, 0, 21.5, 287, 368)}
    />
    <Path stroke={blue} strokeWidth={2} d={arc(0, 0, 21.5, 97, 182) + arc(0, 0, 21.5, 30, 66)} />
    <Path
      stroke={coinNavy}
      d={arc(0, 0, 29, 352, 462) + arc(0, 0, 29, 142, 323) + (hasWholeRim ? arc(0, 0, 29, 123, 134) : '')}
    />
    {children}
  </G>
);

type CoinSignProps = { at: string };

export const EuroOnCoin = ({ at }: CoinSignProps) => (
  <Path stroke="#213F64" strokeWidth={3.2} d={euroSign} transform={at} />
);
export const BitcoinOnCoin = ({ at }: CoinSignProps) => (
  <Path stroke="#213F64" strokeWidth={3.2} d={bitcoinSign} transform={at} />
);
