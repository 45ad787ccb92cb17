import { fireEvent, render, screen } from '@testing-library/react-native';
import { Svg } from 'react-native-svg';
import { SvgImage } from './SvgImage';

test.each([
  { drawing: [208, 220], box: [300, 100], width: (100 / 220) * 208 },
  { drawing: [152, 152], box: [50, 200], width: 50 },
  { drawing: [152, 152], box: [50, 0], width: 0 },
])('a drawing of $drawing is $width wide in a box of $box', ({ drawing, box, width }) => {
  const [viewBoxWidth = 0, viewBoxHeight = 0] = drawing;
  const [boxWidth, boxHeight] = box;
  render(<SvgImage viewBoxWidth={viewBoxWidth} viewBoxHeight={viewBoxHeight} />);
  expect(screen.UNSAFE_getByType(Svg).props.width).toBeUndefined();
  fireEvent(screen.root, 'layout', { nativeEvent: { layout: { width: boxWidth, height: boxHeight } } });
  expect(screen.UNSAFE_getByType(Svg).props.width).toBeCloseTo(width);
});
