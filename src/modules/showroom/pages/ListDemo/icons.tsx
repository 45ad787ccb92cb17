import Svg, { Path } from 'react-native-svg';

const color = '#2C232E';

export const LockIcon = () => (
  <Svg width={12} height={12} viewBox="0 0 12 12" fill="none">
    <Path
      fill={color}
      fillRule="evenodd"
      d="M3.2 5V3.8a2.8 2.8 0 0 1 5.6 0V5h.5c.4 0 .7.3.7.7v4.6c0 .4-.3.7-.7.7H2.7a.7.7 0 0 1-.7-.7V5.7c0-.4.3-.7.7-.7zM4.4 5h3.2V3.8a1.6 1.6 0 0 0-3.2 0zM6 7a1 1 0 1 0 0 2 1 1 0 0 0 0-2z"
    />
  </Svg>
);

export const ChevronIcon = () => (
  <Svg width={16} height={16} viewBox="0 0 16 16" fill="none">
    <Path d="M6 3l5 5-5 5" stroke={color} strokeWidth="1.6" strokeLinecap="round" strokeLinejoin="round" />
  </Svg>
);

export const ExampleArchiveIcon = () => (
  <Svg width={32} height={32} viewBox="0 0 32 32" fill="none">
    <Path
      fill={color}
      fillRule="evenodd"
      d="M5 6h22a1 1 0 0 1 1 1v4a1 1 0 0 1-1 1H5a1 1 0 0 1-1-1V7a1 1 0 0 1 1-1zM6 14h20v11a2 2 0 0 1-2 2H8a2 2 0 0 1-2-2zM13 17a1 1 0 0 0 0 2h6a1 1 0 0 0 0-2z"
    />
  </Svg>
);
