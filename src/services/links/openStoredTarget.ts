import { CommonActions } from '@react-navigation/native';
import { getDeepLinkingRedirect } from './deepLinkingRedirect';
import { navigationRef } from './navigationRef';

/** After a sign-in the signed-in app comes a moment later. */
const signedInAppIsThere = () =>
  new Promise<void>((resolve) => {
    const isThere = () => navigationRef.getRootState()?.routeNames.includes('Authenticated');
    if (isThere()) return resolve();
    const stopListening = navigationRef.addListener('state', () => {
      if (!isThere()) return;
      stopListening();
      resolve();
    });
  });

/** Opens what a link asked for before the sign-in. */
export async function openStoredTarget() {
  const { screen, params } = await getDeepLinkingRedirect();
  await signedInAppIsThere();
  navigationRef.dispatch(CommonActions.navigate(screen, params));
}
