import { CommonActions } from '@react-navigation/native';
import { getDeepLinkingRedirect } from './deepLinkingRedirect';
import { navigationRef } from './navigationRef';

/** Opens what a link asked for before the signed-in app was there. */
export async function openStoredTarget() {
  const { screen, params } = await getDeepLinkingRedirect();
  navigationRef.dispatch(CommonActions.navigate(screen, params));
}
