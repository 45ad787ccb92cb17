import Svg, { Path } from 'react-native-svg';

const outline = 'M0 150C34 118 58 118 92 140S152 176 188 142 232 84 268 98 326 78 375 18V270H0z';

export const renderWealthGraphSkeleton = ({ height, width }: { height: number; width: number }) => (
  <Svg width={width} height={height} viewBox="0 0 375 270" preserveAspectRatio="none">
    <Path d={outline} fill="rgba(109, 109, 134, 0.25)" />
  </Svg>
);
