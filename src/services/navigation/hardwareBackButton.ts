import { CommonActions, useIsFocused, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { BackHandler } from 'react-native';

/** Android's back button, for as long as the screen is there. A listener that answers `true` has handled the press. */
const useHardwareBackPress = (onPress: () => boolean) =>
  useEffect(() => {
    const listener = BackHandler.addEventListener('hardwareBackPress', onPress);
    return () => listener.remove();
  }, [onPress]);

export function useExitAppForHardwareBackButton() {
  const isFocused = useIsFocused();
  useHardwareBackPress(
    useCallback(() => {
      if (isFocused) BackHandler.exitApp();
      return isFocused;
    }, [isFocused]),
  );
}

export function useNavigateOnHardwareBackPress(routeName: keyof ReactNavigation.RootParamList) {
  const { dispatch, isFocused } = useNavigation();
  useHardwareBackPress(
    useCallback(() => {
      if (!isFocused()) return false; // the press is meant for a screen on top, or in another tab
      dispatch(CommonActions.navigate(routeName));
      return true;
    }, [dispatch, isFocused, routeName]),
  );
}
