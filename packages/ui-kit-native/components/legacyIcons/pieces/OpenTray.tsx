import { Lines } from '../Lines';

/** An open tray, and an arrow of lines that leaves it or comes in. */
export const OpenTray = ({ color, arrow }: { color: string; arrow: string }) => (
  <Lines color={color} width={1.8} d={`M3.8 13.5v6h16.4v-6${arrow}`} />
);
