import { AboutIcon } from '../AboutIcon';
import { AdjustNetworkFee } from '../AdjustNetworkFee';
import { AlertBlueGrayIcon } from '../AlertBlueGrayIcon';
import { AlertIcon } from '../AlertIcon';
import { ArrowLeftIcon } from '../ArrowLeftIcon';
import { BankAccountIcon } from '../BankAccountIcon';
import { BankTransferIcon } from '../BankTransferIcon';
import { BurgerMenuIcon } from '../BurgerMenuIcon';
import { ChevronDownIcon } from '../ChevronDownIcon';
import { ChevronRightIcon } from '../ChevronRightIcon';
import { CircleMedium } from '../CircleMedium';
import { ControlIcon } from '../ControlIcon';
import { CopyIcon } from '../CopyIcon';
import { CrossIcon } from '../CrossIcon';
import { DeleteIcon } from '../DeleteIcon';
import { EditIcon } from '../EditIcon';
import { EmailsControlIcon } from '../EmailsControlIcon';
import { EyeHiddenIcon } from '../EyeHiddenIcon';
import { EyeVisibleIcon } from '../EyeVisibleIcon';
import { HomeIcon } from '../HomeIcon';
import { InviteIcon } from '../InviteIcon';
import { KeyControlIcon } from '../KeyControlIcon';
import { KeyIcon } from '../KeyIcon';
import { ListIcon } from '../ListIcon';
import { MobileDeviceIcon } from '../MobileDeviceIcon';
import { PaperPlaneIcon } from '../PaperPlaneIcon';
import { PencilIcon } from '../PencilIcon';
import { PlanningIcon } from '../PlanningIcon';
import { PortfolioIcon } from '../PortfolioIcon';
import { QRIcon } from '../QRIcon';
import { ReceiveCryptoIcon } from '../ReceiveCryptoIcon';
import { ReceiveIcon } from '../ReceiveIcon';
import { ReceiveSalaryIcon } from '../ReceiveSalaryIcon';
import { ShareIcon } from '../ShareIcon';
import { SmallActivityIcon } from '../SmallActivityIcon';
import { SmallInvestIcon } from '../SmallInvestIcon';
import { SmallViewIcon } from '../SmallViewIcon';
import { SmallWithdrawalIcon } from '../SmallWithdrawalIcon';
import { StandingOrderIcon } from '../StandingOrderIcon';
import { TickIcon } from '../TickIcon';
import { TopUpCryptoIcon } from '../TopUpCryptoIcon';
import { TopUpIcon } from '../TopUpIcon';
import { TradeIcon } from '../TradeIcon';
import { TrashBinIcon } from '../TrashBinIcon';
import { UniHatControlIcon } from '../UniHatControlIcon';
import { UpdateIcon } from '../UpdateIcon';
import { WalletsIcon } from '../WalletsIcon';

export const smallIcons = {
  AdjustNetworkFee,
  AlertBlueGrayIcon,
  AlertIcon,
  ArrowLeftIcon,
  BankAccountIcon,
  ChevronDownIcon,
  ChevronRightIcon,
  CircleMedium,
  ControlIcon,
  CopyIcon,
  CrossIcon,
  EmailsControlIcon,
  EyeHiddenIcon,
  EyeVisibleIcon,
  HomeIcon,
  InviteIcon,
  KeyControlIcon,
  ListIcon,
  MobileDeviceIcon,
  PaperPlaneIcon,
  PencilIcon,
  PortfolioIcon,
  QRIcon,
  ReceiveCryptoIcon,
  ShareIcon,
  TradeIcon,
  UniHatControlIcon,
  UpdateIcon,
  WalletsIcon,
  SmallInvestIcon,
  SmallActivityIcon,
  SmallWithdrawalIcon,
  SmallViewIcon,
  DeleteIcon,
  TickIcon,
  BurgerMenuIcon,
  EditIcon,
  TrashBinIcon,
  BankTransferIcon,
  StandingOrderIcon,
  ReceiveSalaryIcon,
  TopUpCryptoIcon,
  TopUpIcon,
  ReceiveIcon,
  PlanningIcon,
  KeyIcon,
  AboutIcon,
};
