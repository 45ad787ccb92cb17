/** Both vaults open with the same picture. */
export { HandPlantEthereumImage as HandPlantMpcImage } from './HandPlantEthereumImage';
