import { WordsToTap } from '../components/words/WordsToTap';
import { useKeypair } from './useKeypair';

export function CreateVaultKeyRecord() {
  const { phrase, events } = useKeypair();
  return <WordsToTap phrase={phrase} eventPrefix={events.order} />;
}
