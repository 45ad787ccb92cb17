import { render, screen } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import { Svg } from 'react-native-svg';
import { ChampagneBottle } from './ChampagneBottle';
import { Dessert } from './Dessert';
import { Email } from './Email';
import { KeyImage } from './KeyImage';

const sizeOn = (width: number, height: number, picture: React.JSX.Element) => {
  jest.spyOn(Dimensions, 'get').mockReturnValue({ width, height, scale: 2, fontScale: 1 });
  render(picture);
  const { props } = screen.UNSAFE_getByType(Svg);
  return [props.width, props.height];
};

test.each([
  { phone: [390, 844], bottle: 327, dessert: 264, email: 327, key: '327' },
  { phone: [375, 667], bottle: 327, dessert: 150, email: 200, key: '140' },
  { phone: [320, 568], bottle: 200, dessert: 150, email: 150, key: '140' },
])('pictures fit a phone of $phone', ({ phone: [width = 0, height = 0], bottle, dessert, email, key }) => {
  expect(sizeOn(width, height, <ChampagneBottle />)).toEqual([bottle, bottle]);
  expect(sizeOn(width, height, <ChampagneBottle width={160} />)).toEqual([160, 160]);
  expect(sizeOn(width, height, <Dessert />)).toEqual([dessert, dessert]);
  expect(sizeOn(width, height, <Email />)).toEqual(['100%', email]);
  expect(sizeOn(width, height, <KeyImage />)).toEqual([key, key]);
});
