import { TextInputBase, type TextInputBaseProps } from './TextInputBase';

/** For amounts, codes and passwords: large, bold and centred. */
export const TextInputPlainLarge = (props: TextInputBaseProps) => (
  <TextInputBase fontWeight="bold" textAlign="center" fontSize={40} {...props} />
);
