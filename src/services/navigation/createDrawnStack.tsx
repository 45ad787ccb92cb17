import type { ParamListBase } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { stackOf, type StackScreens } from './createStack';
import { onlyOpenScreenInReach } from './onlyOpenScreenInReach';

/** A stack whose transitions the app draws itself. Apart from the native one, since its package loads only with it. */
export const createDrawnStack = <Params extends ParamListBase>(screens: StackScreens<Params>) =>
  stackOf(
    createStackNavigator<ParamListBase>() as unknown as Parameters<typeof stackOf>[0],
    screens,
    onlyOpenScreenInReach,
  );
