import { Circle, Path } from 'react-native-svg';
import { dimensions } from '../layout/dimensions';
import { picture } from './picture';
import { paint } from './pieces/paint';

const chooseHeight = () => {
  if (dimensions.isXSmallHeight()) return 150;
  return dimensions.isLowerHeight(dimensions.IPhoneXS_XR.height) ? 200 : 327;
};

export const Email = picture(
  [327, 327],
  <>
    <Path
      stroke={paint.leaf}
      strokeWidth={14}
      d="M196 92C222 74 236 108 262 92S292 88 300 92M214 128C238 112 250 144 274 128S300 124 306 128M230 164C250 150 262 178 284 164S304 162 308 164"
    />
    <Path fill={paint.forest} d="M52 150L146 74Q156 66 166 74L262 150V176H52z" />
    <Path fill="white" d="M82 92Q82 84 90 84H224Q232 84 232 92V230H82z" />
    <Path stroke={paint.ink} strokeWidth={7} d="M104 112H150M104 132H168M104 152H138" />
    <Circle cx={196} cy={136} r={23} fill={paint.night} />
    <Path stroke={paint.orange} strokeWidth={7} d="M185 137L193 145L208 127" />
    <Path fill={paint.forest} d="M52 150L146 208Q157 214 168 208L262 150V258Q262 270 250 270H64Q52 270 52 258z" />
    <Path stroke={paint.leaf} strokeWidth={4} d="M66 256L122 212M248 256L192 212" />
  </>,
  () => ['100%', chooseHeight()],
);
