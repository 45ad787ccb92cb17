import { generateKeypair } from '@/services/vaultKeys/bitcoin/generateKeypair';
import { WordsToWriteDown } from '../components/words/WordsToWriteDown';
import { useKeypair } from './useKeypair';

export function CreateVaultKey() {
  const { phrase, events, saveKey } = useKeypair();
  return (
    <WordsToWriteDown generateKey={generateKeypair} saveKey={saveKey} phrase={phrase} eventPrefix={events.words} />
  );
}
