import type { ParamListBase } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { stackOf, type StackScreens } from './createStack';

// Or a page that is higher than the browser's window would scroll as a whole, its main button with it.
const withinWindow = { cardStyle: { flex: 1 } };

/** A stack whose transitions the app draws itself. Apart from the native one, since its package loads only with it. */
export const createDrawnStack = <Params extends ParamListBase>(screens: StackScreens<Params>) =>
  stackOf(createStackNavigator<ParamListBase>() as unknown as Parameters<typeof stackOf>[0], screens, withinWindow);
