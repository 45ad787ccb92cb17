import { Dimensions } from 'react-native';

const { height } = Dimensions.get('window');

export const isTinyDevice = height <= 568;
export const isSmallDevice = height <= 667;
export const isMediumDevice = height <= 736;
