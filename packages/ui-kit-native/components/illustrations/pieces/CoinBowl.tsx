import type { ReactNode } from 'react';
import { Circle, Path } from 'react-native-svg';
import { blue, navy, white } from './blues';
import { TiltedCoin } from './TiltedCoin';

const rising = 'rotate(45)';
const falling = 'rotate(-45) scale(-1 1)';

/** A bowl full of coins; the one in front bears the given sign. */
export const CoinBowl = ({ children }: { children: ReactNode }) => (
  <>
    <TiltedCoin at={`translate(136 64) ${rising}`} ridges={[-4, 6]} />
    <TiltedCoin at={`translate(69 59) ${falling}`} ridges={[-8, 0, 8]} />
    <TiltedCoin at={`translate(136 93) ${falling}`} ridges={[-4]} />
    <TiltedCoin at={`translate(97.5 76) ${rising}`} face={[10.8, 21.9]} ridges={[-8, 0, 8]} />
    <Circle cx={94} cy={53.7} r={20.7} fill={white} stroke={navy} />
    {children}
    <TiltedCoin at={`translate(50.4 93) ${rising}`} ridges={[-5]} />
    <Path fill={white} stroke={navy} d="M31 102.2H156.5C156 131 136 151 111 158.6H76C51 151 31.5 131 31 102.2z" />
    <Path fill={blue} d="M39.3 108.6H148.8C146 130 130 146 109 152.1H79C58 146 42 130 39.3 108.6z" />
    <Path stroke={navy} d="M47.5 116Q53 132 68 141" />
  </>
);
