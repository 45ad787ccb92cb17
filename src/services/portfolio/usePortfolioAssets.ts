import { useMemo, useState } from 'react';
import { dataBeside } from '@kit/GraphqlError/errors';
import { type PortfolioAssetsQuery, usePortfolioAssetsQuery } from '@/graphql/generated/portfolio';
import type { PortfolioAssets } from './types';

const noAnswerYet: PortfolioAssets = {};

/** Screens ask for it again and again: who presses "Try again" doesn't wait for a poll that hangs in a dead connection. */
const options = { context: { queryDeduplication: false } };

/** What the customer holds. Until all of it has come once, what can't be had doesn't hide the rest. */
export function usePortfolioAssets() {
  const result = usePortfolioAssetsQuery(options);
  const { data, error } = result;
  const answered = dataBeside<PortfolioAssetsQuery>(error)?.portfolioAssets;
  const [part, setPart] = useState(answered);
  if (answered && answered !== part) setPart(answered); // it outlasts the next failure, which may bring nothing
  const assets = useMemo(
    // A sum could lack what is unknown.
    () => data?.portfolioAssets ?? (part && { ...part, combinedBalanceEur: null, combinedCustodyBalanceEur: null }),
    [data, part],
  );
  return {
    ...result,
    portfolioAssets: assets ?? noAnswerYet,
    isKnown: Boolean(assets),
    /** Also when a part is known. */
    hasFailed: Boolean(error) && !data?.portfolioAssets,
  };
}
