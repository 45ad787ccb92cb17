import { Rect } from 'react-native-svg';
import { Icon } from './legacyIcon';
import { Lines } from './Lines';

export const StandingOrderIcon = Icon({
  viewBoxSize: 24,
  IconContentComponent: ({ color }) => (
    <>
      <Lines
        color={color}
        width={1.3}
        d="M4.9 4.1h-.6a1.7 1.7 0 0 0-1.7 1.7v13.4a1.7 1.7 0 0 0 1.7 1.7h16a1.7 1.7 0 0 0 1.7-1.7V5.8a1.7 1.7 0 0 0-1.7-1.7h-.7M9.3 4.1h5.9M6.1 2.6a1 1 0 0 1 2 0v3a1 1 0 0 1-2 0zM16.4 2.6a1 1 0 0 1 2 0v3a1 1 0 0 1-2 0zM3 9.1h18.5M4 21v1.6h16.7V21"
      />
      {[11.7, 14.5, 17.3].map((y) =>
        [6.1, 9.9, 13.7, 17.5].map((x) => (
          <Rect key={`${x} ${y}`} x={x} y={y} width={1.3} height={1.3} rx={0.4} fill={color} />
        )),
      )}
    </>
  ),
});
