import { parseDecimal } from '@corvane/utils/decimal';

/** The middle between what a coin costs and what it brings, exactly. */
export function getMidPrice(quote: { ask: string; bid: string } | null | undefined) {
  const [ask, bid] = [parseDecimal(quote?.ask), parseDecimal(quote?.bid)];
  return ask && bid && ask.plus(bid).div(2);
}
