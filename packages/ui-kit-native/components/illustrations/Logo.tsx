import Svg, { Path } from 'react-native-svg';
import { Colors } from '../tokens/Colors';

/** The app's mark: an open ring that a sprout grows out of. */
export const Logo = ({ foreground = Colors.get('primaryForest') }: { foreground?: string }) => (
  <Svg width={72} height={72} viewBox="0 0 72 72" fill="none" accessibilityLabel="Corvane">
    <Path d="M58 18a28 28 0 1 0 0 36" stroke={foreground} strokeWidth={9} strokeLinecap="round" />
    <Path d="M36 50V36" stroke={foreground} strokeWidth={5} strokeLinecap="round" />
    <Path d="M36 38c-9 0-14-5-14-14 9 0 14 5 14 14z" fill={foreground} />
    <Path d="M36 34c0-8 4.5-12.5 12.5-12.5C48.5 29.5 44 34 36 34z" fill={Colors.get('primaryMandarin')} />
  </Svg>
);
