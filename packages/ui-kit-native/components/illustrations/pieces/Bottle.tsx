import { G, Path } from 'react-native-svg';

type BottleProps = { glass: string; label: string; jets: string; scribble: string; ring?: string };

/** A bottle that has just been opened, in a frame of 160 by 160. */
export const Bottle = ({ glass, label, jets, scribble, ring }: BottleProps) => (
  <>
    <Path stroke={scribble} strokeWidth={13} d="M30 62L78 24L42 94L118 38L66 130L140 80L104 136" />
    <G transform="translate(64 102) rotate(35)">
      <Path fill={glass} d="M-8-58H8V-34C8-22 21-18 21-2V42Q21 50 13 50H-13Q-21 50-21 42V-2C-21-18-8-22-8-34z" />
      <Path fill={label} d="M-21-2L-14 3L-7-3L0 3L7-3L14 3L21-2V45L14 40L7 46L0 40L-7 46L-14 40L-21 45z" />
      {ring && <Path stroke={ring} strokeWidth={4} d="M-20-4L-14 0L-7-6L0 0L7-6L14 0L20-4" />}
      <Path stroke={jets} strokeWidth={7} d="M-8-56H8" />
      <Path stroke={jets} strokeWidth={5} d="M-7-68Q-10-80-22-86M0-69V-94M7-68Q10-80 22-86" />
    </G>
  </>
);
