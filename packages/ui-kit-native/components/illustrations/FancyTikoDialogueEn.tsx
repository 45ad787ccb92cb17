/*
 * Shows TikoDialogue with English text, passing on only the viewBox.
 */
import { TikoDialogue, type TikoDialogueProps } from './TikoDialogue';

export const FancyTikoDialogueEn = ({ viewBox }: TikoDialogueProps) => (
  <TikoDialogue viewBox={viewBox} greeting="Hi, I’m Tiko!" offer="How can I help you?" />
);
