import { Path } from 'react-native-svg';
import { Icon } from './legacyIcon';
import { Lines } from './Lines';

export const SwitchIcon = Icon({
  viewBoxSize: 32,
  IconContentComponent: ({ color }) => (
    <>
      <Lines
        color={color}
        width={1.4}
        d="M4.5 3.5h23A2.5 2.5 0 0 1 30 6v20a2.5 2.5 0 0 1-2.5 2.5h-23A2.5 2.5 0 0 1 2 26V6a2.5 2.5 0 0 1 2.5-2.5zM8.3 11a2.7 2.7 0 0 1 5.4 0v10a2.7 2.7 0 0 1-5.4 0zM18.3 11a2.7 2.7 0 0 1 5.4 0v10a2.7 2.7 0 0 1-5.4 0zM5.2 6.7v.1M26.8 6.7v.1M5.2 25.3v.1M26.8 25.3v.1"
      />
      <Path
        fill={color}
        d="M12.5 20.8a1.5 1.5 0 1 1-3 0a1.5 1.5 0 1 1 3 0M22.5 11.2a1.5 1.5 0 1 1-3 0a1.5 1.5 0 1 1 3 0"
      />
    </>
  ),
});
