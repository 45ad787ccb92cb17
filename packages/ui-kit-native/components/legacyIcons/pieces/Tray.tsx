import { Lines } from '../Lines';

type TrayProps = {
  color: string;
  /** Turns the arrow, which points up. */
  turn?: number;
};

/** An open tray, and an arrow that leaves it or comes in. */
export const Tray = ({ color, turn = 0 }: TrayProps) => (
  <>
    <Lines color={color} width={2} d="M7 19v7h18v-7" />
    <Lines color={color} width={2} d="M16 18V6M11.5 10.5L16 6l4.5 4.5" transform={`rotate(${turn} 16 12)`} />
  </>
);
