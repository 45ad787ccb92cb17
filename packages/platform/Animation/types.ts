import type { StyleProp, ViewStyle } from 'react-native';

/** A parsed document of the vector-animation format that Lottie players read. */
export type AnimationDocument = {
  v: string;
  fr: number;
  ip: number;
  op: number;
  w: number;
  h: number;
  nm: string;
  ddd: number;
  assets: object[];
  layers: object[];
  markers: object[];
};

/** Plays by itself. With less motion asked for, a looping one rests on its first frame, any other on its last. */
export type AnimationProps = { source: AnimationDocument; loop: boolean; style: StyleProp<ViewStyle> };
