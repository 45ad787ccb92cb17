import { readServerTime } from '@/services/graphql/serverClock';
import { renderScreen } from '@/testing/renderScreen';
import { type KnownEntries, useNewEntries } from './useNewEntries';

const noAnswer = () => new TypeError('Network request failed');
const tellServerTime = (time: number) =>
  readServerTime(new Response(null, { headers: { date: new Date(time).toUTCString() } }));
afterEach(() => tellServerTime(Date.now()));

type Entry = { id: string; transactionTime?: string | null };

const open = async (latest: () => Entry[], answers = {}) => {
  let entries = undefined as unknown as ReturnType<typeof useNewEntries>;
  function Screen() {
    entries = useNewEntries();
    return null;
  }
  const portfolioActivityCombined = () => ({ portfolioActivity: { combinedTransactions: latest() } });
  await renderScreen(Screen, { answers: { portfolioActivityCombined, ...answers } });
  return { know: entries.know, find: async (known: KnownEntries) => (await entries.findNew(known, () => true))?.id };
};

test('what wasn’t there before a press is new', async () => {
  let ids = ['1', '2'];
  const { know, find } = await open(() => ids.map((id) => ({ id })));
  const known = await know();
  expect(await find(known)).toBeUndefined();
  ids = ['3', '1', '2'];
  expect(await find(known)).toBe('3');
});

test('without the list, what is younger than the press by the server’s clock is new', async () => {
  const serverIsAhead = 6 * 60_000;
  tellServerTime(Date.now() + serverIsAhead);
  let latest = (): Entry[] => {
    throw noAnswer();
  };
  const { know, find } = await open(() => latest());
  const known = await know();
  const entry = (id: string, seconds: number) => ({
    id,
    transactionTime: new Date(Date.now() + serverIsAhead + seconds * 1000).toISOString(),
  });
  latest = () => [{ id: 'without a time', transactionTime: null }, entry('a minute before', -60)];
  expect(await find(known)).toBeUndefined();
  latest = () => [entry('after', 3), entry('a minute before', -60)];
  expect(await find(known)).toBe('after');
});

test('without a connection nothing is known, so that nothing is sent', async () => {
  const { know } = await open(
    () => {
      throw noAnswer();
    },
    { reachServer: noAnswer() },
  );
  await expect(know()).rejects.toThrow('Network request failed');
});
