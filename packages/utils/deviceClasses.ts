import { Dimensions } from 'react-native';

// Each class includes the smaller ones. They go by height alone; `screenClasses.ts` also counts narrow phones as small.
const { height } = Dimensions.get('window');

export const isTinyDevice = height <= 568;
export const isSmallDevice = height <= 667;
export const isMediumDevice = height <= 736;
