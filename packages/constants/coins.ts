/** A coin on its own network; the test networks' coins begin with a "t". */
export const Coin = { BTC: 'btc', TBTC: 'tbtc', ETH: 'eth', TETH: 'teth', USDC: 'usdc', TUSDC: 'tusdc' } as const;
export type Coin = (typeof Coin)[keyof typeof Coin];

/** The networks over which the banking partner sends USDC. */
export const StrigaBlockchainNetworkIds = { ETH: 'ETH', POLYGON: 'POLYGON' } as const;
export type StrigaBlockchainNetworkIds = keyof typeof StrigaBlockchainNetworkIds;

/** What the banking partner calls the network of a USDC transaction. */
export const StrigaBlockchainNetworkNames = {
  USDC_TESTNET_SEPOLIA: 'USD Coin Test (Sepolia)',
  USDC_TESTNET_AMOY_POLYGON: 'USD Coin Test (Amoy Polygon)',
  USDC_MAINNET: 'USD Coin',
  USDC_MAINNET_POLYGON: 'USD Coin (Polygon)',
} as const;
