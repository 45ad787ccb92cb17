import { fetchInTime } from './fetchInTime';

const silence = () => new Promise<never>(() => {});

test.each([
  { what: 'no answer at all', answer: silence },
  {
    what: 'an answer that breaks off',
    answer: async () => ({ status: 200, headers: new Headers(), text: silence }) as unknown as Response,
  },
  { what: 'a phone’s own failure', answer: () => Promise.reject(new Error('fetch failed: Unable to resolve host')) },
])('$what is a failure of the network', async ({ answer }) => {
  jest.useFakeTimers();
  const fetch = jest.spyOn(globalThis, 'fetch').mockImplementation(answer);
  const failure = expect(fetchInTime('/graphql')).rejects.toThrow(new TypeError('Network request failed'));
  await jest.advanceTimersByTimeAsync(45_000);
  await failure;
  fetch.mockRestore();
  jest.useRealTimers();
});
