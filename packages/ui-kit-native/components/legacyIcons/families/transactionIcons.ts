import { BellIcon } from '../BellIcon';
import { CardTransactionAirlinesIcon } from '../CardTransactionAirlinesIcon';
import { CardTransactionAutomobileIcon } from '../CardTransactionAutomobileIcon';
import { CardTransactionClothingIcon } from '../CardTransactionClothingIcon';
import { CardTransactionDefaultIcon } from '../CardTransactionDefaultIcon';
import { CardTransactionEntertainmentIcon } from '../CardTransactionEntertainmentIcon';
import { CardTransactionFoodAndDrinkIcon } from '../CardTransactionFoodAndDrinkIcon';
import { CardTransactionGovermentIcon } from '../CardTransactionGovermentIcon';
import { CardTransactionGroceriesIcon } from '../CardTransactionGroceriesIcon';
import { CardTransactionHouseholdIcon } from '../CardTransactionHouseholdIcon';
import { CardTransactionPharmacyIcon } from '../CardTransactionPharmacyIcon';
import { CardTransactionRetailIcon } from '../CardTransactionRetailIcon';
import { CardTransactionServicesIcon } from '../CardTransactionServicesIcon';
import { CardTransactionTechnologyIcon } from '../CardTransactionTechnologyIcon';
import { CardTransactionTourismIcon } from '../CardTransactionTourismIcon';
import { CardTransactionTransportationIcon } from '../CardTransactionTransportationIcon';
import { CardTransactionUtilitiesIcon } from '../CardTransactionUtilitiesIcon';
import { TransactionATMIcon } from '../TransactionATMIcon';
import { TransactionBankTransferIcon } from '../TransactionBankTransferIcon';
import { TransactionBitcoinIcon } from '../TransactionBitcoinIcon';
import { TransactionDirectDebitIcon } from '../TransactionDirectDebitIcon';
import { TransactionEthereumIcon } from '../TransactionEthereumIcon';
import { TransactionGiftIcon } from '../TransactionGiftIcon';
import { TransactionOtherIcon } from '../TransactionOtherIcon';
import { TransactionPOSIcon } from '../TransactionPOSIcon';
import { TransactionSalaryIcon } from '../TransactionSalaryIcon';
import { TransactionTradeIcon } from '../TransactionTradeIcon';
import { TransactionVuzevuzDefaultIcon } from '../TransactionVuzevuzDefaultIcon';

export const transactionIcons = {
  BellIcon,
  TransactionATMIcon,
  TransactionBankTransferIcon,
  TransactionBitcoinIcon,
  TransactionDirectDebitIcon,
  TransactionEthereumIcon,
  TransactionGiftIcon,
  TransactionOtherIcon,
  TransactionPOSIcon,
  TransactionSalaryIcon,
  TransactionVuzevuzDefaultIcon,
  TransactionTradeIcon,
  CardTransactionAirlinesIcon,
  CardTransactionAutomobileIcon,
  CardTransactionClothingIcon,
  CardTransactionDefaultIcon,
  CardTransactionEntertainmentIcon,
  CardTransactionFoodAndDrinkIcon,
  CardTransactionGovermentIcon,
  CardTransactionGroceriesIcon,
  CardTransactionHouseholdIcon,
  CardTransactionPharmacyIcon,
  CardTransactionRetailIcon,
  CardTransactionServicesIcon,
  CardTransactionTechnologyIcon,
  CardTransactionTourismIcon,
  CardTransactionTransportationIcon,
  CardTransactionUtilitiesIcon,
};
