/** "btc" -> "Corvane BTC wallet" */
export const getWalletLabel = (coin: string) => `Corvane ${coin.toUpperCase()} wallet`;

/** Where the phone keeps the hashed passwords of Bitcoin vaults, by the label and the key of the item. */
export const walletPasswordItems = ['btc', 'tbtc'].map((coin) => [coin, getWalletLabel(coin)] as const);
