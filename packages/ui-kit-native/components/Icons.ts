import { AccountingCoinsBill } from './Icons/AccountingCoinsBill';
import { Add } from './Icons/Add';
import { AlarmBell } from './Icons/AlarmBell';
import { Alert } from './Icons/Alert';
import { AlertBitcoin } from './Icons/AlertBitcoin';
import { AlertEthereum } from './Icons/AlertEthereum';
import { Archive } from './Icons/Archive';
import { ArrowDown } from './Icons/ArrowDown';
import { ArrowLeft } from './Icons/ArrowLeft';
import { ArrowRight } from './Icons/ArrowRight';
import { ArrowUp } from './Icons/ArrowUp';
import { AutoBuyBtcTransaction } from './Icons/AutoBuyBtcTransaction';
import { AutoBuyEthTransaction } from './Icons/AutoBuyEthTransaction';
import { Bank } from './Icons/Bank';
import { BankFilled } from './Icons/BankFilled';
import { BankTransfer } from './Icons/BankTransfer';
import { BankTransferFilled } from './Icons/BankTransferFilled';
import { BitcoinCustodial } from './Icons/BitcoinCustodial';
import { BitcoinCustodialGrey } from './Icons/BitcoinCustodialGrey';
import { BitcoinInterestAccount } from './Icons/BitcoinInterestAccount';
import { BitcoinVault } from './Icons/BitcoinVault';
import { BitcoinWallet } from './Icons/BitcoinWallet';
import { BitcoinWallet2 } from './Icons/BitcoinWallet2';
import { Bot } from './Icons/Bot';
import { BTCCircle } from './Icons/BTCCircle';
import { BtcTransaction } from './Icons/BtcTransaction';
import { BuyCrypto } from './Icons/BuyCrypto';
import { Calendar } from './Icons/Calendar';
import { CalendarCard } from './Icons/CalendarCard';
import { CalendarCash } from './Icons/CalendarCash';
import { Card } from './Icons/Card';
import { CardFilled } from './Icons/CardFilled';
import { CardPush } from './Icons/CardPush';
import { CardSettings } from './Icons/CardSettings';
import { CardTransactionAirLines } from './Icons/CardTransactionAirLines';
import { CardTransactionAutomobile } from './Icons/CardTransactionAutomobile';
import { CardTransactionClothing } from './Icons/CardTransactionClothing';
import { CardTransactionDefault } from './Icons/CardTransactionDefault';
import { CardTransactionEntertainment } from './Icons/CardTransactionEntertainment';
import { CardTransactionFoodAndDrink } from './Icons/CardTransactionFoodAndDrink';
import { CardTransactionGift } from './Icons/CardTransactionGift';
import { CardTransactionGoverment } from './Icons/CardTransactionGoverment';
import { CardTransactionGroceries } from './Icons/CardTransactionGroceries';
import { CardTransactionHousehold } from './Icons/CardTransactionHousehold';
import { CardTransactionPharmacy } from './Icons/CardTransactionPharmacy';
import { CardTransactionRetail } from './Icons/CardTransactionRetail';
import { CardTransactionSalary } from './Icons/CardTransactionSalary';
import { CardTransactionServices } from './Icons/CardTransactionServices';
import { CardTransactionTechnology } from './Icons/CardTransactionTechnology';
import { CardTransactionTourism } from './Icons/CardTransactionTourism';
import { CardTransactionTransportation } from './Icons/CardTransactionTransportation';
import { CardTransactionUtilities } from './Icons/CardTransactionUtilities';
import { Category } from './Icons/Category';
import { CheckCircle } from './Icons/CheckCircle';
import { CheckMark } from './Icons/CheckMark';
import { CheckRound } from './Icons/CheckRound';
import { ChevronDown } from './Icons/ChevronDown';
import { ChevronLeft } from './Icons/ChevronLeft';
import { ChevronRight } from './Icons/ChevronRight';
import { ChevronUp } from './Icons/ChevronUp';
import { Circle } from './Icons/Circle';
import { Close } from './Icons/Close';
import { Cloud } from './Icons/Cloud';
import { Copy } from './Icons/Copy';
import { CreditCardOnlinePayment } from './Icons/CreditCardOnlinePayment';
import { Crown } from './Icons/Crown';
import { Delete } from './Icons/Delete';
import { DepositTransaction } from './Icons/DepositTransaction';
import { Document } from './Icons/Document';
import { Download } from './Icons/Download';
import { DownloadFile } from './Icons/DownloadFile';
import { Edit } from './Icons/Edit';
import { Email } from './Icons/Email';
import { EthCircle } from './Icons/EthCircle';
import { EthereumCustodial } from './Icons/EthereumCustodial';
import { EthereumCustodialGrey } from './Icons/EthereumCustodialGrey';
import { EthereumVault } from './Icons/EthereumVault';
import { EthereumWallet } from './Icons/EthereumWallet';
import { EthereumWallet2 } from './Icons/EthereumWallet2';
import { EthTransaction } from './Icons/EthTransaction';
import { Euro } from './Icons/Euro';
import { EuroCustodial } from './Icons/EuroCustodial';
import { EuroCustodialGrey } from './Icons/EuroCustodialGrey';
import { Expand } from './Icons/Expand';
import { FailBallIcon } from './Icons/FailBallIcon';
import { Failed } from './Icons/Failed';
import { FailedCircle } from './Icons/FailedCircle';
import { FailedCross } from './Icons/FailedCross';
import { FileComplete } from './Icons/FileComplete';
import { FileDownload } from './Icons/FileDownload';
import { GiftBox } from './Icons/GiftBox';
import { Google } from './Icons/Google';
import { GreenTick } from './Icons/GreenTick';
import { HeadphonesCustomerSupport } from './Icons/HeadphonesCustomerSupport';
import { Hide } from './Icons/Hide';
import { Home } from './Icons/Home';
import { HomeFilled } from './Icons/HomeFilled';
import { Iban } from './Icons/Iban';
import { Icloud } from './Icons/Icloud';
import { IdVerificationShortTime } from './Icons/IdVerificationShortTime';
import { IdVerificationVideoCall } from './Icons/IdVerificationVideoCall';
import { InformationCircle } from './Icons/InformationCircle';
import { InterestTransaction } from './Icons/InterestTransaction';
import { Invest } from './Icons/Invest';
import { Key } from './Icons/Key';
import { Learn } from './Icons/Learn';
import { LearnFilled } from './Icons/LearnFilled';
import { Learning } from './Icons/Learning';
import { Lightning } from './Icons/Lightning';
import { LightningReceive } from './Icons/LightningReceive';
import { LightningSend } from './Icons/LightningSend';
import { Limits } from './Icons/Limits';
import { ListBullets } from './Icons/ListBullets';
import { ListEdit } from './Icons/ListEdit';
import { Lock } from './Icons/Lock';
import { Lock2 } from './Icons/Lock2';
import { Logout } from './Icons/Logout';
import { MessagesBubble } from './Icons/MessagesBubble';
import { MigrateMPC } from './Icons/MigrateMPC';
import { MonthlyPlan } from './Icons/MonthlyPlan';
import { MpcVault } from './Icons/MpcVault';
import { OrderCard } from './Icons/OrderCard';
import { PartyConfetti } from './Icons/PartyConfetti';
import { Percentage } from './Icons/Percentage';
import { PhonePair } from './Icons/PhonePair';
import { PhoneRing } from './Icons/PhoneRing';
import { PhoneTransaction } from './Icons/PhoneTransaction';
import { PhoneType } from './Icons/PhoneType';
import { Polygon } from './Icons/Polygon';
import { Pot } from './Icons/Pot';
import { Profile } from './Icons/Profile';
import { ProfileNavigation } from './Icons/ProfileNavigation';
import { ProfileNavigationFilled } from './Icons/ProfileNavigationFilled';
import { QR } from './Icons/QR';
import { QRcode } from './Icons/QRcode';
import { QRCodeScan } from './Icons/QRCodeScan';
import { QRScan } from './Icons/QRScan';
import { Question } from './Icons/Question';
import { QuestionCircle } from './Icons/QuestionCircle';
import { Receive } from './Icons/Receive';
import { ReceiveWithBackground } from './Icons/ReceiveWithBackground';
import { RedCross } from './Icons/RedCross';
import { Refresh } from './Icons/Refresh';
import { RefreshDouble } from './Icons/RefreshDouble';
import { Remove } from './Icons/Remove';
import { RestoreEthereumWallet } from './Icons/RestoreEthereumWallet';
import { SafeBTC } from './Icons/SafeBTC';
import { SafeETH } from './Icons/SafeETH';
import { Salary } from './Icons/Salary';
import { Send } from './Icons/Send';
import { SendWithBackground } from './Icons/SendWithBackground';
import { SEPA } from './Icons/SEPA';
import { Settings } from './Icons/Settings';
import { SettingsSlider } from './Icons/SettingsSlider';
import { Share } from './Icons/Share';
import { ShieldLock } from './Icons/ShieldLock';
import { Show } from './Icons/Show';
import { StandingOrder } from './Icons/StandingOrder';
import { Success } from './Icons/Success';
import { SuccessBallIcon } from './Icons/SuccessBallIcon';
import { SuccessCircle } from './Icons/SuccessCircle';
import { Switch } from './Icons/Switch';
import { Tavo } from './Icons/Tavo';
import { ThinGreenTick } from './Icons/ThinGreenTick';
import { TopUp } from './Icons/TopUp';
import { TouchId } from './Icons/TouchId';
import { TradeTransaction } from './Icons/TradeTransaction';
import { TransactionHistory } from './Icons/TransactionHistory';
import { TransactionItem } from './Icons/TransactionItem';
import { TransferHorizontal } from './Icons/TransferHorizontal';
import { TransferVertical } from './Icons/TransferVertical';
import { TrashBin } from './Icons/TrashBin';
import { Unlock } from './Icons/Unlock';
import { Usdc } from './Icons/Usdc';
import { UsdcCustodial } from './Icons/UsdcCustodial';
import { UsdcCustodialGrey } from './Icons/UsdcCustodialGrey';
import { ViewIban } from './Icons/ViewIban';
import { VisaDebit } from './Icons/VisaDebit';
import { Warning } from './Icons/Warning';
import { WarningCircle } from './Icons/WarningCircle';
import { Wealth } from './Icons/Wealth';
import { WealthFilled } from './Icons/WealthFilled';
import { WifiCheck } from './Icons/WifiCheck';
import { WithdrawalTransaction } from './Icons/WithdrawalTransaction';

export { IconSize } from './Icons/IconSize';
export { mapIconComponentOuterProps } from './Icons/mapIconComponentOuterProps';

/** Every icon by name, in the order in which the showroom lists them. */
export const Icons = {
  AccountingCoinsBill,
  Add,
  AlarmBell,
  Alert,
  AlertBitcoin,
  AlertEthereum,
  Archive,
  Download,
  ArrowDown,
  ArrowUp,
  ArrowLeft,
  ArrowRight,
  BTCCircle,
  Bank,
  BankFilled,
  BankTransfer,
  BankTransferFilled,
  BitcoinInterestAccount,
  BitcoinWallet,
  BitcoinWallet2,
  BitcoinVault,
  BitcoinCustodial,
  BitcoinCustodialGrey,
  BuyCrypto,
  Calendar,
  CalendarCash,
  CalendarCard,
  Card,
  CardFilled,
  CardPush,
  CardSettings,
  CheckRound,
  ChevronDown,
  ChevronLeft,
  ChevronRight,
  ChevronUp,
  Circle,
  CheckCircle,
  Copy,
  CreditCardOnlinePayment,
  Delete,
  Document,
  DownloadFile,
  EthCircle,
  Edit,
  Email,
  EthereumWallet,
  EthereumWallet2,
  EthereumVault,
  EthereumCustodial,
  EthereumCustodialGrey,
  Expand,
  Failed,
  FailedCircle,
  GiftBox,
  Google,
  Icloud,
  HeadphonesCustomerSupport,
  Hide,
  Home,
  HomeFilled,
  Iban,
  IdVerificationShortTime,
  IdVerificationVideoCall,
  InformationCircle,
  Invest,
  Key,
  Learn,
  Learning,
  LearnFilled,
  Limits,
  ListBullets,
  ListEdit,
  Lock,
  Logout,
  MessagesBubble,
  MonthlyPlan,
  Tavo,
  OrderCard,
  PartyConfetti,
  PhonePair,
  PhoneRing,
  PhoneTransaction,
  PhoneType,
  Profile,
  ProfileNavigation,
  ProfileNavigationFilled,
  QR,
  QRScan,
  Question,
  QuestionCircle,
  Refresh,
  RefreshDouble,
  Remove,
  RestoreEthereumWallet,
  SEPA,
  SafeBTC,
  SafeETH,
  Salary,
  Send,
  SendWithBackground,
  Settings,
  SettingsSlider,
  ShieldLock,
  Show,
  StandingOrder,
  Success,
  SuccessCircle,
  Switch,
  TopUp,
  TouchId,
  TransferHorizontal,
  TransferVertical,
  Unlock,
  ViewIban,
  Warning,
  WarningCircle,
  Wealth,
  Close,
  WealthFilled,
  WifiCheck,
  Category,
  TransactionItem,
  CardTransactionAirLines,
  CardTransactionAutomobile,
  CardTransactionClothing,
  CardTransactionDefault,
  CardTransactionEntertainment,
  CardTransactionFoodAndDrink,
  CardTransactionGift,
  CardTransactionGoverment,
  CardTransactionGroceries,
  CardTransactionHousehold,
  CardTransactionPharmacy,
  CardTransactionRetail,
  CardTransactionSalary,
  CardTransactionServices,
  CardTransactionTechnology,
  CardTransactionTourism,
  CardTransactionTransportation,
  CardTransactionUtilities,
  Percentage,
  TradeTransaction,
  DepositTransaction,
  WithdrawalTransaction,
  InterestTransaction,
  BtcTransaction,
  EthTransaction,
  Receive,
  ReceiveWithBackground,
  AutoBuyBtcTransaction,
  AutoBuyEthTransaction,
  Euro,
  EuroCustodial,
  EuroCustodialGrey,
  Pot,
  GreenTick,
  ThinGreenTick,
  FailBallIcon,
  SuccessBallIcon,
  Share,
  Bot,
  Crown,
  VisaDebit,
  TrashBin,
  TransactionHistory,
  RedCross,
  MpcVault,
  QRcode,
  QRCodeScan,
  Lock2,
  FileDownload,
  FileComplete,
  CheckMark,
  MigrateMPC,
  FailedCross,
  Cloud,
  Usdc,
  UsdcCustodial,
  UsdcCustodialGrey,
  Lightning,
  LightningSend,
  LightningReceive,
  Polygon,
};
