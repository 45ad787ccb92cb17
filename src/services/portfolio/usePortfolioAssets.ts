import { useQuery } from '@apollo/client/react';
import { createPortfolioAssetsQuery, type PortfolioAssets } from './documents';

const PORTFOLIO_ASSETS_QUERY = createPortfolioAssetsQuery();
const noAnswerYet: PortfolioAssets = {};

export function usePortfolioAssets() {
  const result = useQuery(PORTFOLIO_ASSETS_QUERY);
  return { ...result, portfolioAssets: result.data?.portfolioAssets ?? noAnswerYet };
}
