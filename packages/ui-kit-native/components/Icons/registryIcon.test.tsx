import { render } from '@testing-library/react-native';
import { Colors } from '../tokens/Colors';
import { type RegistryIconProps, registryIcon } from './registryIcon';

const text = Colors.get('text');
const white = Colors.get('white');

test.each<{ props: RegistryIconProps; drawn: object }>([
  { props: {}, drawn: { width: 32, height: 32, strokeWidth: 1.6, strokeColor: text } },
  { props: { size: 'S' }, drawn: { width: 16, height: 16, strokeWidth: 1.3, strokeColor: text } },
  { props: { size: 'XXS' }, drawn: { width: 12, height: 12, strokeWidth: 1, strokeColor: text } },
  { props: { size: 'XS' }, drawn: { width: 8, height: 8, strokeWidth: 1, strokeColor: text } },
  {
    props: { size: 'M', strokeWidth: 2.4 },
    drawn: { width: 24, height: 24, strokeWidth: 2.4, strokeColor: text },
  },
  { props: { size: 'M', strokeWidth: 0 }, drawn: { width: 24, height: 24, strokeWidth: 1.6, strokeColor: text } },
  {
    props: { color: 'white', iconTestID: 'cards' },
    drawn: { width: 32, height: 32, strokeWidth: 1.6, strokeColor: white, color: white, dataTestID: 'cards' },
  },
])('an icon with $props is drawn with $drawn', ({ props, drawn }) => {
  const Drawing = jest.fn(() => null);
  const RegistryIcon = registryIcon(Drawing);
  render(<RegistryIcon {...props} {...{ style: { margin: 8 }, onPress: () => {} }} />);
  expect(Drawing).toHaveBeenCalledWith(drawn, undefined);
});
