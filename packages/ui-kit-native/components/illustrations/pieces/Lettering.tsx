import { G, Path } from 'react-native-svg';
import { paint } from './paint';

/** Each letter's width and its lines, on a baseline at 0 and with capitals 10 high. */
const letters: Record<string, readonly [width: number, lines: string]> = {
  ' ': [3.8, ''],
  '-': [5.6, 'M1.4-3.6H4.2'],
  a: [7.9, 'M6.5-6.3V-.9M6.5-3.6a2.6 2.7 0 1 0-5.2 0a2.6 2.7 0 1 0 5.2 0'],
  b: [7.8, 'M1.3-9.6V-.9M1.3-3.6a2.6 2.7 0 1 0 5.2 0a2.6 2.7 0 1 0-5.2 0'],
  c: [6.9, 'M5.7-5.6A2.7 2.7 0 1 0 5.7-1.6'],
  d: [7.9, 'M6.5-9.6V-.9M6.5-3.6a2.6 2.7 0 1 0-5.2 0a2.6 2.7 0 1 0 5.2 0'],
  e: [7.5, 'M1.4-3.6H6.5A2.65 2.7 0 1 0 5.7-1.6'],
  h: [7.6, 'M1.3-9.6V-.9M1.3-3.9a2.4 2.4 0 0 1 4.8 0V-.9'],
  i: [3.3, 'M1.6-6.3V-.9M1.6-9.2V-9.1'],
  k: [6.8, 'M1.3-9.6V-.9M5.6-6.3L1.5-3M3-4.1L5.9-.9'],
  l: [3.3, 'M1.6-9.6V-.9'],
  m: [11, 'M1.3-6.3V-.9M1.3-4.2a2.1 2.1 0 0 1 4.2 0V-.9M5.5-4.2a2.1 2.1 0 0 1 4.2 0V-.9'],
  n: [7.4, 'M1.3-6.3V-.9M1.3-3.9a2.4 2.4 0 0 1 4.8 0V-.9'],
  o: [7.8, 'M1.2-3.6a2.7 2.7 0 1 0 5.4 0a2.7 2.7 0 1 0-5.4 0'],
  p: [7.8, 'M1.3-6.3V1.9M1.3-3.6a2.6 2.7 0 1 0 5.2 0a2.6 2.7 0 1 0-5.2 0'],
  r: [5, 'M1.3-6.3V-.9M1.3-3.8Q1.5-6.3 4-6.3'],
  s: [6.2, 'M4.8-5.6Q4-6.3 2.9-6.3C1-6.3.9-4.2 2.7-3.8L3.4-3.6C5.4-3.1 5.1-.9 3-.9Q1.7-.9.9-1.7'],
  t: [5.2, 'M2.2-8.3V-2.6Q2.2-.9 4-1M1-6.3H4'],
  u: [7.4, 'M1.3-6.3V-3.3a2.4 2.4 0 0 0 4.8 0V-6.3M6.1-3.3V-.9'],
  ü: [7.4, 'M1.3-6.3V-3.3a2.4 2.4 0 0 0 4.8 0V-6.3M6.1-3.3V-.9M2.3-9V-8.9M5.1-9V-8.9'],
  w: [9.8, 'M1-6.3L2.9-.9L4.9-6L6.9-.9L8.8-6.3'],
  y: [6.9, 'M1-6.3L3.5-.9M5.9-6.3L3.3.7Q2.8 1.9 1.5 1.9'],
  B: [7.5, 'M1.3-5.1H4.3a2.1 2.1 0 0 1 0 4.2H1.3V-9.1H4a2 2 0 0 1 0 4'],
  E: [6.9, 'M6-9.1H1.3V-.9H6M1.3-5.1H5.5'],
  H: [8.7, 'M1.3-9.1V-.9M1.3-5.1H7.3M7.3-9.1V-.9'],
  M: [10.7, 'M1.3-.9V-9.1L5.3-3.3L9.3-9.1V-.9'],
  P: [7.4, 'M1.3-.9V-9.1H4.2a2.6 2.6 0 0 1 0 5.2H1.3'],
  S: [7, 'M6-7.9Q5-9.1 3.6-9.1C.8-9.1.7-5.9 3.1-5.4L4.2-5.1C7-4.4 6.4-.9 3.6-.9Q1.9-.9.9-2.2'],
  V: [8.6, 'M1-9.1L4.3-.9L7.6-9.1'],
};

type LetteringProps = { text: string; x: number; y: number; capitals: number; color?: string };

const widthOf = (text: string) =>
  Array.from(text).reduce((width, letter) => width + (letters[letter]?.[0] ?? 0) + 0.5, 0);

/** Writes a text as shapes, which look the same whatever fonts a phone has. */
export const Lettering = ({ text, x, y, capitals, color = paint.night }: LetteringProps) => (
  <G transform={`translate(${x} ${y}) scale(${capitals / 10})`} stroke={color} strokeWidth={1.8}>
    {Array.from(text, (letter, index) => (
      <Path key={index} d={letters[letter]?.[1]} transform={`translate(${widthOf(text.slice(0, index))})`} />
    ))}
  </G>
);
