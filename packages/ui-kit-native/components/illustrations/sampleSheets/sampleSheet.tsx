import { Rect } from 'react-native-svg';
import { getPaperImageSize } from '../../layout/imageSizes';
import { picture } from '../picture';

/** Makes a sample of the paper backup. */
export const sampleSheet = () =>
  picture([320, 320], <Rect x={49} y={24} width={207} height={272} rx={2.4} fill="white" />, () => [
    getPaperImageSize(),
    getPaperImageSize(),
  ]);
