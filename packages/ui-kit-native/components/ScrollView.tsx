import { ScrollViewBase } from './ScrollView/ScrollViewBase';
import { ScrollViewWithBounceColors } from './ScrollView/ScrollViewWithBounceColors';
import { ScrollViewWithCTA } from './ScrollView/ScrollViewWithCTA';

export const ScrollView = Object.assign(ScrollViewBase, {
  WithCTA: ScrollViewWithCTA,
  WithBounceColors: ScrollViewWithBounceColors,
  displayName: 'ScrollView',
});
