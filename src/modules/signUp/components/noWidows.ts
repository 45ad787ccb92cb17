/** Binds the last words of a title together, so that none stands alone on the last line. */
export function noWidows(text: string, count = 1) {
  const words = text.split(/\s/);
  const firstBound = words.length - count;
  return words.reduce((joined, word, index) => `${joined}${index < firstBound ? ' ' : '\u00a0'}${word}`, '').trim();
}
