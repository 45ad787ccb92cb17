import { withinSeconds } from '@/services/session/withinSeconds';
import { readServerTime } from './serverClock';

/** Seconds: longer than any answer takes, shorter than a customer waits. */
const LONGEST_WAIT = 30;

/** Fetches with an end to the waiting, which phones don't have: a dead connection is silent there. */
export async function fetchInTime(url: RequestInfo | URL, options: RequestInit = {}) {
  const waiting = new AbortController();
  const end = () => waiting.abort();
  options.signal?.addEventListener('abort', end);
  const load = async () => {
    const response = await fetch(url, { ...options, signal: waiting.signal });
    // Only what is posted goes to the API. Anything else can come from a cache, with the time of long ago.
    if (options.method === 'POST') readServerTime(response);
    // Read here, within the time: on phones the text of an answer that breaks off never comes, and never fails either.
    return new Response((await response.text()) || null, response);
  };
  try {
    return await withinSeconds(LONGEST_WAIT, load());
  } catch (error) {
    end();
    // Phones have technical words of their own for each failure of the network. The browser's are known.
    throw options.signal?.aborted || error instanceof TypeError ? error : new TypeError('Network request failed');
  }
}
