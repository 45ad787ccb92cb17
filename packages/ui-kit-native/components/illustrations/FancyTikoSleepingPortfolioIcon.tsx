import { Ellipse, Path } from 'react-native-svg';
import { TikoAsleep } from './pieces/TikoAsleep';
import { scene } from './scene';

export const FancyTikoSleepingPortfolioIcon = scene(
  { id: 'tiko/sleeping-portfolio' },
  <>
    <Ellipse cx={94} cy={163} rx={67} ry={8} fill="#D7E1F5" fillOpacity={0.5} />
    <TikoAsleep
      at="translate(0 -3)"
      arcs={[270, 90]}
      dream={
        <Path
          stroke="#8BA9E3"
          strokeWidth={1.6}
          d="M.2 8.7V0C-.5-4.5-4-6.5-8.5-6.2C-8-2 -4.5.5 .2 0M.2 4C1 .5 4-1.5 8.5-1.2C8 2 5 4.5 .2 4"
        />
      }
    />
  </>,
);
