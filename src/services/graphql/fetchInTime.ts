/** Seconds: longer than any answer takes, shorter than a customer waits. */
const LONGEST_WAIT = 30;

/** Fetches with an end to the waiting, which React Native on Android doesn't have: there a dead connection is silent. */
export async function fetchInTime(url: RequestInfo | URL, options: RequestInit = {}) {
  const waiting = new AbortController();
  const end = () => waiting.abort();
  const timer = setTimeout(end, LONGEST_WAIT * 1000);
  options.signal?.addEventListener('abort', end);
  try {
    return await fetch(url, { ...options, signal: waiting.signal });
  } catch (error) {
    // Silence reads like any other network failure, but for a request that its sender has called back.
    throw waiting.signal.aborted && !options.signal?.aborted ? new TypeError('Network request failed') : error;
  } finally {
    clearTimeout(timer);
  }
}
