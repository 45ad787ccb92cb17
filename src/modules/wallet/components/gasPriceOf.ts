import { Decimal } from '@corvane/utils/decimal';

/** The API takes the price of gas in wei, the pages show it in gwei. */
export const gasPriceOf = (gwei: number) => new Decimal(gwei).times('1e9').toFixed(0);
