import { ActivityReceiveIcon } from '../ActivityReceiveIcon';
import { ActivitySendIcon } from '../ActivitySendIcon';
import { ActivityTradeIcon } from '../ActivityTradeIcon';
import { AdvancedSettingsIcon } from '../AdvancedSettingsIcon';
import { ArrowLongLeftIcon } from '../ArrowLongLeftIcon';
import { AutomaticPriceAlertsIcon } from '../AutomaticPriceAlertsIcon';
import { BannerAddIcon } from '../BannerAddIcon';
import { BtcIcon } from '../BtcIcon';
import { CardSettingsIcon } from '../CardSettingsIcon';
import { ContactInfoIcon } from '../ContactInfoIcon';
import { ContactSupportIcon } from '../ContactSupportIcon';
import { DepositIcon } from '../DepositIcon';
import { DeviceBindingIcon } from '../DeviceBindingIcon';
import { EthIcon } from '../EthIcon';
import { EuroInviteIcon } from '../EuroInviteIcon';
import { FingerprintControlIcon } from '../FingerprintControlIcon';
import { GrowthIcon } from '../GrowthIcon';
import { HatWandIcon } from '../HatWandIcon';
import { HorizontalDotsMenuIcon } from '../HorizontalDotsMenuIcon';
import { InterestIcon } from '../InterestIcon';
import { InterrogationIcon } from '../InterrogationIcon';
import { LimitsControlIcon } from '../LimitsControlIcon';
import { MediumPlanningIcon } from '../MediumPlanningIcon';
import { NotificationSettingsIcon } from '../NotificationSettingsIcon';
import { PersonalInfoIcon } from '../PersonalInfoIcon';
import { PriceAlertIcon } from '../PriceAlertIcon';
import { PriceAlertsSmallIcon } from '../PriceAlertsSmallIcon';
import { RestoreWallet } from '../RestoreWallet';
import { SecuritySettingsIcon } from '../SecuritySettingsIcon';
import { ShareAppleIcon } from '../ShareAppleIcon';
import { SwitchIcon } from '../SwitchIcon';
import { TaxInfoIcon } from '../TaxInfoIcon';
import { WalletIcon } from '../WalletIcon';
import { WalletOpenIcon } from '../WalletOpenIcon';
import { WalletRevealIcon } from '../WalletRevealIcon';
import { WithdrawalIcon } from '../WithdrawalIcon';

export const mediumIcons = {
  PersonalInfoIcon,
  AdvancedSettingsIcon,
  BannerAddIcon,
  CardSettingsIcon,
  ContactInfoIcon,
  ContactSupportIcon,
  FingerprintControlIcon,
  NotificationSettingsIcon,
  LimitsControlIcon,
  SecuritySettingsIcon,
  ShareAppleIcon,
  TaxInfoIcon,
  WalletIcon,
  PriceAlertIcon,
  RestoreWallet,
  InterrogationIcon,
  BtcIcon,
  EthIcon,
  WalletOpenIcon,
  WalletRevealIcon,
  InterestIcon,
  WithdrawalIcon,
  DepositIcon,
  GrowthIcon,
  ActivityTradeIcon,
  ActivitySendIcon,
  ActivityReceiveIcon,
  AutomaticPriceAlertsIcon,
  PriceAlertsSmallIcon,
  HatWandIcon,
  SwitchIcon,
  MediumPlanningIcon,
  HorizontalDotsMenuIcon,
  EuroInviteIcon,
  DeviceBindingIcon,
  ArrowLongLeftIcon,
};
