import { Circle, Path } from 'react-native-svg';

export const ExclamationDisc = ({ disc }: { disc: string }) => (
  <>
    <Circle cx={10.5} cy={10.5} r={10.5} fill={disc} />
    <Path stroke="#FFFFFF" strokeWidth={3} strokeLinecap="round" d="M10.5 6v4M10.5 14v.01" />
  </>
);
