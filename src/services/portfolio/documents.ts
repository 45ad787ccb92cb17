import type { TypedDocumentNode } from '@apollo/client';
import { parse } from 'graphql';
import type { PortfolioBtcStatus, PortfolioEthStatus } from '@corvane/constants/api';
import { WealthAssetTypeFilterOption } from '@corvane/constants/assets';
import type { PortfolioSnapshotsQueryVariables } from '@/graphql/generated/portfolio';

export type AssetsBalanceField =
  | 'btcBalance'
  | 'btcBalanceEur'
  | 'ethBalance'
  | 'ethBalanceEur'
  | 'custodyBtcBalance'
  | 'custodyBtcBalanceEur'
  | 'custodyEthBalance'
  | 'custodyEthBalanceEur'
  | 'custodyUsdcBalance'
  | 'custodyUsdcBalanceEur'
  | 'custodyEurBalance'
  | 'combinedBalanceEur';

export type SnapshotBalanceField = Extract<AssetsBalanceField, `${string}Eur` | 'custodyEurBalance'>;

type Balances<Field extends string> = { [field in Field]?: string | null };

/** Empty until the first answer has come. */
export type PortfolioAssets = Balances<AssetsBalanceField | 'combinedCustodyBalanceEur'> & {
  __typename?: 'PortfolioAssets';
  btcStatus?: PortfolioBtcStatus | null;
  ethStatus?: PortfolioEthStatus | null;
  custodyBtcStatus?: boolean | null;
  custodyEthStatus?: boolean | null;
  custodyUsdcStatus?: boolean | null;
  custodyEurStatus?: boolean | null;
};

/** Holds the fields that its query asked for. */
export type PortfolioSnapshot = Balances<SnapshotBalanceField | 'combinedCustodyBalanceEur'> & {
  __typename?: 'PortfolioSnapshot';
  snapshotAt: string;
};

// One table of fields writes the question and reads the answer. `Swap` has no balance, so no entry.
const assetsFields: { [filter in WealthAssetTypeFilterOption]?: AssetsBalanceField[] } = {
  btcVault: ['btcBalance', 'btcBalanceEur'],
  ethVault: ['ethBalance', 'ethBalanceEur'],
  btcExternal: ['custodyBtcBalance', 'custodyBtcBalanceEur'],
  ethExternal: ['custodyEthBalance', 'custodyEthBalanceEur'],
  usdcExternal: ['custodyUsdcBalance', 'custodyUsdcBalanceEur'],
  eurExternal: ['custodyEurBalance'],
  cardExternal: ['custodyEurBalance', 'custodyEthBalanceEur', 'custodyBtcBalanceEur'],
  all: ['combinedBalanceEur'],
};

const snapshotFields: { [filter in WealthAssetTypeFilterOption]?: SnapshotBalanceField } = {
  btcVault: 'btcBalanceEur',
  ethVault: 'ethBalanceEur',
  ethExternal: 'custodyEthBalanceEur',
  usdcExternal: 'custodyUsdcBalanceEur',
  btcExternal: 'custodyBtcBalanceEur',
  eurExternal: 'custodyEurBalance',
  cardExternal: 'custodyEurBalance',
  all: 'combinedBalanceEur',
};

const { All } = WealthAssetTypeFilterOption;

export const resolvePortfolioAssetsQueryFields = (filter: WealthAssetTypeFilterOption = All) =>
  filter === All ? Object.values(assetsFields).flat() : (assetsFields[filter] ?? []);

export const resolveSnapshotBalanceFields = (filter: WealthAssetTypeFilterOption = All) =>
  filter === All ? Object.values(snapshotFields) : [snapshotFields[filter]].filter((field) => field !== undefined);

export const createPortfolioAssetsQuery = (): TypedDocumentNode<{ portfolioAssets?: PortfolioAssets | null }> =>
  parse(`query portfolioAssets {
    portfolioAssets {
      btcStatus
      ethStatus
      custodyBtcStatus
      custodyEthStatus
      custodyUsdcStatus
      custodyEurStatus
      combinedCustodyBalanceEur
      ${resolvePortfolioAssetsQueryFields().join('\n')}
    }
  }`);

export const createPortfolioSnapshotsQuery = (
  filter?: WealthAssetTypeFilterOption,
): TypedDocumentNode<{ portfolioSnapshots?: PortfolioSnapshot[] | null }, PortfolioSnapshotsQueryVariables> =>
  parse(`query portfolioSnapshots($period: PortfolioPeriodInput!, $binning: PortfolioBinning!) {
    portfolioSnapshots(period: $period, binning: $binning) {
      snapshotAt
      combinedCustodyBalanceEur
      ${resolveSnapshotBalanceFields(filter).join('\n')}
    }
  }`);
