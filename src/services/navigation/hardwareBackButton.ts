import { CommonActions, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

/** What Android's back button does on this screen. Without `onPress` it goes back, as everywhere. */
export function useHardwareBackButton(onPress?: () => void) {
  const { isFocused } = useNavigation();
  const handlePress = useEffectEvent(() => {
    if (!onPress || !isFocused()) return false; // the press may be meant for a screen on top, or in another tab
    onPress();
    return true;
  });
  useEffect(() => {
    const listener = BackHandler.addEventListener('hardwareBackPress', () => handlePress());
    return () => listener.remove();
  }, []);
}

export const useExitAppForHardwareBackButton = () => useHardwareBackButton(() => BackHandler.exitApp());

export function useNavigateOnHardwareBackPress(routeName: keyof ReactNavigation.RootParamList) {
  const { dispatch } = useNavigation();
  useHardwareBackButton(() => dispatch(CommonActions.navigate(routeName)));
}
