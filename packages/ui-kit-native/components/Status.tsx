import { Pill } from './Pill';
import { Colors } from './tokens/Colors';
import { Typography } from './Typography';

const looks = {
  success: { background: 'success', foreground: 'white' },
  warning: { background: 'warning', foreground: 'white' },
  error: { background: 'error', foreground: 'white' },
  unknown: { background: 'primaryGrey', foreground: 'text' },
} as const;

type StatusProps = { type: keyof typeof looks; children?: string; onPress?: () => void };

export function Status({ type, children, onPress }: StatusProps) {
  const { background, foreground } = looks[type];
  return (
    <Pill
      height={20}
      style={{ paddingHorizontal: 8, borderRadius: 10, backgroundColor: Colors.get(background) }}
      onPress={onPress}
    >
      <Typography.Small foreground={foreground}>{children}</Typography.Small>
    </Pill>
  );
}
