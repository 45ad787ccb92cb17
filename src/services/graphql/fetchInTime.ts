import { withinSeconds } from '@corvane/utils/withinSeconds';
import { readServerTime } from './serverClock';

/** Seconds: longer than any answer takes, shorter than a customer waits. */
export const LONGEST_WAIT = 30;

/**
 * The service can refuse with a status of its own, which the client would take for a broken connection. So it becomes an
 * answer like all others, whose errors keep the status.
 */
function readRefusal({ status, headers }: Response, text: string) {
  if (status < 400 || status === 408 || status >= 500) return undefined;
  try {
    const answer = JSON.parse(text) as { errors?: { extensions?: object }[] };
    if (!answer.errors?.length) return undefined;
    const errors = answer.errors.map((error) => ({ ...error, extensions: { ...error.extensions, status } }));
    return new Response(JSON.stringify({ ...answer, errors }), { headers });
  } catch {
    return undefined; // somebody else's page
  }
}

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
    const text = await response.text();
    return readRefusal(response, text) ?? new Response(text || null, response);
  };
  try {
    return await withinSeconds(LONGEST_WAIT, load());
  } catch (error) {
    end();
    // Phones have technical words of their own for each failure of the network. The browser's are known.
    throw options.signal?.aborted || error instanceof TypeError ? error : new TypeError('Network request failed');
  }
}
