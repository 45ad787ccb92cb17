import type { NavigationState, PartialState } from '@react-navigation/native';

/** The innermost route on the screen. */
export function getActiveRouteName(state: NavigationState | PartialState<NavigationState>): string | undefined {
  const route = state.routes[state.index ?? 0];
  return route?.state ? getActiveRouteName(route.state) : route?.name;
}
