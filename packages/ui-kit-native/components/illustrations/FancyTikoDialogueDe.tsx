/*
 * Shows TikoDialogue with German text, passing on only the viewBox.
 */
import { TikoDialogue, type TikoDialogueProps } from './TikoDialogue';

export const FancyTikoDialogueDe = ({ viewBox }: TikoDialogueProps) => (
  <TikoDialogue viewBox={viewBox} greeting="Hallo, ich bin Tiko!" offer="Wie kann ich helfen?" />
);
