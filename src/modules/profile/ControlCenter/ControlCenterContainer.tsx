import { useScreenOnComponentMount } from '@/services/telemetry/analytics';
import { EventNames } from '@corvane/constants/events';
import { LoadingScreen } from '@corvane/utils/LoadingScreen';
import { ControlCenter } from './ControlCenter';
import { useControlCenter } from './useControlCenter';

/** The tab "Account". */
export function ControlCenterContainer() {
  useScreenOnComponentMount(EventNames.CONTROL_CENTRE_MAIN_SCREEN);
  const { loading, ...account } = useControlCenter();
  return loading ? <LoadingScreen /> : <ControlCenter {...account} />;
}
