import { FancyBellIcon } from '../../illustrations/FancyBellIcon';
import { FancyBirthdayCakeIcon } from '../../illustrations/FancyBirthdayCakeIcon';
import { FancyBitcoinInterestAccountIcon } from '../../illustrations/FancyBitcoinInterestAccountIcon';
import { FancyBlockchainEuroIcon } from '../../illustrations/FancyBlockchainEuroIcon';
import { FancyBlockchainWalletIcon } from '../../illustrations/FancyBlockchainWalletIcon';
import { FancyCalendarClockCrossIcon } from '../../illustrations/FancyCalendarClockCrossIcon';
import { FancyCalendarClockTickIcon } from '../../illustrations/FancyCalendarClockTickIcon';
import { FancyCardNameIcon } from '../../illustrations/FancyCardNameIcon';
import { FancyChecklistIcon } from '../../illustrations/FancyChecklistIcon';
import { FancyClipboardIcon } from '../../illustrations/FancyClipboardIcon';
import { FancyCoinBowlBtcIcon } from '../../illustrations/FancyCoinBowlBtcIcon';
import { FancyCoinBowlEthIcon } from '../../illustrations/FancyCoinBowlEthIcon';
import { FancyCoinBowlIcon } from '../../illustrations/FancyCoinBowlIcon';
import { FancyConfirmedWalletsIcon } from '../../illustrations/FancyConfirmedWalletsIcon';
import { FancyCorvaneAccountIcon } from '../../illustrations/FancyCorvaneAccountIcon';
import { FancyCreateWalletIcon } from '../../illustrations/FancyCreateWalletIcon';
import { FancyCryptoIcon } from '../../illustrations/FancyCryptoIcon';
import { FancyDeletePriceAlertIcon } from '../../illustrations/FancyDeletePriceAlertIcon';
import { FancyDeliveryIcon } from '../../illustrations/FancyDeliveryIcon';
import { FancyEmploymentIndustryIcon } from '../../illustrations/FancyEmploymentIndustryIcon';
import { FancyEmploymentPositionIcon } from '../../illustrations/FancyEmploymentPositionIcon';
import { FancyEmploymentStatusIcon } from '../../illustrations/FancyEmploymentStatusIcon';
import { FancyEnableNotificationsIcon } from '../../illustrations/FancyEnableNotificationsIcon';
import { FancyEuroIcon } from '../../illustrations/FancyEuroIcon';
import { FancyFeedbackIcon } from '../../illustrations/FancyFeedbackIcon';
import { FancyFirstTradeIcon } from '../../illustrations/FancyFirstTradeIcon';
import { FancyGermanyIcon } from '../../illustrations/FancyGermanyIcon';
import { FancyHelloIcon } from '../../illustrations/FancyHelloIcon';
import { FancyIdVerificationIcon } from '../../illustrations/FancyIdVerificationIcon';
import { FancyLanguageIcon } from '../../illustrations/FancyLanguageIcon';
import { FancyLocationIcon } from '../../illustrations/FancyLocationIcon';
import { FancyLogomarkIcon } from '../../illustrations/FancyLogomarkIcon';
import { FancyLogomarkMoustacheIcon } from '../../illustrations/FancyLogomarkMoustacheIcon';
import { FancyMegaphoneIcon } from '../../illustrations/FancyMegaphoneIcon';
import { FancyMobileHandIcon } from '../../illustrations/FancyMobileHandIcon';
import { FancyNewPhoneIcon } from '../../illustrations/FancyNewPhoneIcon';
import { FancyNewWhoopsIcon } from '../../illustrations/FancyNewWhoopsIcon';
import { FancyOnboardingSuccess } from '../../illustrations/FancyOnboardingSuccess';
import { FancyOrderCardIcon } from '../../illustrations/FancyOrderCardIcon';
import { FancyPairingSuccessIcon } from '../../illustrations/FancyPairingSuccessIcon';
import { FancyPasswordIcon } from '../../illustrations/FancyPasswordIcon';
import { FancyPasswordRequirementsIcon } from '../../illustrations/FancyPasswordRequirementsIcon';
import { FancyPiggyInterestIcon } from '../../illustrations/FancyPiggyInterestIcon';
import { FancyPiggyPercentageIcon } from '../../illustrations/FancyPiggyPercentageIcon';
import { FancyPimsBlockchainEuro } from '../../illustrations/FancyPimsBlockchainEuro';
import { FancyPriceAlertConfirmationIcon } from '../../illustrations/FancyPriceAlertConfirmationIcon';
import { FancyPriceAlertIcon } from '../../illustrations/FancyPriceAlertIcon';
import { FancyProofOfAddressCalendarIcon } from '../../illustrations/FancyProofOfAddressCalendarIcon';
import { FancyProofOfAddressDocIcon } from '../../illustrations/FancyProofOfAddressDocIcon';
import { FancyProofOfAddressIcon } from '../../illustrations/FancyProofOfAddressIcon';
import { FancyReceivedEmailIcon } from '../../illustrations/FancyReceivedEmailIcon';
import { FancyRequestPushNotificationsIcon } from '../../illustrations/FancyRequestPushNotificationsIcon';
import { FancyRookIcon } from '../../illustrations/FancyRookIcon';
import { FancySafeEthIcon } from '../../illustrations/FancySafeEthIcon';
import { FancySafeIcon } from '../../illustrations/FancySafeIcon';
import { FancySandtimerIcon } from '../../illustrations/FancySandtimerIcon';
import { FancySearchingIcon } from '../../illustrations/FancySearchingIcon';
import { FancyShieldIcon } from '../../illustrations/FancyShieldIcon';
import { FancySleepingEthIcon } from '../../illustrations/FancySleepingEthIcon';
import { FancySparkleCardIcon } from '../../illustrations/FancySparkleCardIcon';
import { FancyStandingOrderIcon } from '../../illustrations/FancyStandingOrderIcon';
import { FancySuccessPurchase } from '../../illustrations/FancySuccessPurchase';
import { FancyTanIcon } from '../../illustrations/FancyTanIcon';
import { FancyTickHandIcon } from '../../illustrations/FancyTickHandIcon';
import { FancyTikoEuroIcon } from '../../illustrations/FancyTikoEuroIcon';
import { FancyTikoHelloIcon } from '../../illustrations/FancyTikoHelloIcon';
import { FancyTikoNerdyIcon } from '../../illustrations/FancyTikoNerdyIcon';
import { FancyTikoNotesIcon } from '../../illustrations/FancyTikoNotesIcon';
import { FancyTikoNoTongueIcon } from '../../illustrations/FancyTikoNoTongueIcon';
import { FancyTikoPartyIcon } from '../../illustrations/FancyTikoPartyIcon';
import { FancyTikoSadIcon } from '../../illustrations/FancyTikoSadIcon';
import { FancyTikoSleepingBtcIcon } from '../../illustrations/FancyTikoSleepingBtcIcon';
import { FancyTikoSleepingLendingIcon } from '../../illustrations/FancyTikoSleepingLendingIcon';
import { FancyTikoSleepingPortfolioIcon } from '../../illustrations/FancyTikoSleepingPortfolioIcon';
import { FancyTikoSmartyIcon } from '../../illustrations/FancyTikoSmartyIcon';
import { FancyTikoSwagIcon } from '../../illustrations/FancyTikoSwagIcon';
import { FancyTikoWinkIcon } from '../../illustrations/FancyTikoWinkIcon';
import { FancyTimeUpIcon } from '../../illustrations/FancyTimeUpIcon';
import { FancyTimeWarningIcon } from '../../illustrations/FancyTimeWarningIcon';
import { FancyTopUpIcon } from '../../illustrations/FancyTopUpIcon';
import { FancyUSTaxesIcon } from '../../illustrations/FancyUSTaxesIcon';
import { FancyVerifiedEmailIcon } from '../../illustrations/FancyVerifiedEmailIcon';
import { FancyWalletIcon } from '../../illustrations/FancyWalletIcon';
import { FancyWalletsIcon } from '../../illustrations/FancyWalletsIcon';
import { FancyWarningIcon } from '../../illustrations/FancyWarningIcon';
import { FancyWhoopsIcon } from '../../illustrations/FancyWhoopsIcon';
import { FancyWithdrawIcon } from '../../illustrations/FancyWithdrawIcon';
import { FancyWrappedAccountIcon } from '../../illustrations/FancyWrappedAccountIcon';
import { FancyYogaIcon } from '../../illustrations/FancyYogaIcon';
import { FancyZeroDataEuroTransferIcon } from '../../illustrations/FancyZeroDataEuroTransferIcon';
import { FancyZeroDataTopUpIcon } from '../../illustrations/FancyZeroDataTopUpIcon';
import { FancyZeroFeesIcon } from '../../illustrations/FancyZeroFeesIcon';
import { NationalIdIcon } from '../../illustrations/NationalIdIcon';
import { PassportIcon } from '../../illustrations/PassportIcon';
import { ReceiveBTCFancyIcon } from '../../illustrations/ReceiveBTCFancyIcon';
import { ReceiveETHFancyIcon } from '../../illustrations/ReceiveETHFancyIcon';
import { SendBTCFancyIcon } from '../../illustrations/SendBTCFancyIcon';
import { SendETHFancyIcon } from '../../illustrations/SendETHFancyIcon';
import { SendFiatFancyIcon } from '../../illustrations/SendFiatFancyIcon';
import { VerifiedIdFancyIcon } from '../../illustrations/VerifiedIdFancyIcon';

export const fancyIllustrations = {
  FancySuccessPurchase,
  FancyWhoopsIcon,
  FancyCardNameIcon,
  FancyDeliveryIcon,
  FancyPasswordIcon,
  SendFiatFancyIcon,
  SendBTCFancyIcon,
  SendETHFancyIcon,
  ReceiveBTCFancyIcon,
  FancyTimeUpIcon,
  FancyNewPhoneIcon,
  FancyEnableNotificationsIcon,
  FancyRequestPushNotificationsIcon,
  FancyLocationIcon,
  FancyHelloIcon,
  PassportIcon,
  NationalIdIcon,
  FancyUSTaxesIcon,
  FancyClipboardIcon,
  FancyPasswordRequirementsIcon,
  FancyReceivedEmailIcon,
  FancyVerifiedEmailIcon,
  FancyMegaphoneIcon,
  FancyBirthdayCakeIcon,
  FancyEmploymentStatusIcon,
  FancyEmploymentIndustryIcon,
  FancyEmploymentPositionIcon,
  FancyProofOfAddressIcon,
  FancyProofOfAddressDocIcon,
  FancyProofOfAddressCalendarIcon,
  FancyTimeWarningIcon,
  FancyRookIcon,
  FancyIdVerificationIcon,
  FancyCorvaneAccountIcon,
  FancyBlockchainEuroIcon,
  FancyGermanyIcon,
  FancyBlockchainWalletIcon,
  FancySparkleCardIcon,
  FancyWrappedAccountIcon,
  VerifiedIdFancyIcon,
  FancyWarningIcon,
  FancyShieldIcon,
  FancySleepingEthIcon,
  FancyTikoHelloIcon,
  FancyTikoNotesIcon,
  FancyTikoSmartyIcon,
  FancyTikoNerdyIcon,
  FancyTikoSwagIcon,
  FancyTikoPartyIcon,
  FancyTikoNoTongueIcon,
  FancyTikoWinkIcon,
  FancyTikoSadIcon,
  FancyNewWhoopsIcon,
  FancyOnboardingSuccess,
  FancyLogomarkIcon,
  FancyLogomarkMoustacheIcon,
  FancySearchingIcon,
  FancyEuroIcon,
  FancyTikoEuroIcon,
  ReceiveETHFancyIcon,
  FancyFeedbackIcon,
  FancyChecklistIcon,
  FancyCoinBowlIcon,
  FancyPiggyInterestIcon,
  FancyPiggyPercentageIcon,
  FancyWithdrawIcon,
  FancyTikoSleepingLendingIcon,
  FancyTikoSleepingPortfolioIcon,
  FancyTikoSleepingBtcIcon,
  FancyLanguageIcon,
  FancyBellIcon,
  FancyPimsBlockchainEuro,
  FancyPriceAlertConfirmationIcon,
  FancyDeletePriceAlertIcon,
  FancyCalendarClockTickIcon,
  FancyStandingOrderIcon,
  FancyCalendarClockCrossIcon,
  FancyZeroDataTopUpIcon,
  FancyZeroDataEuroTransferIcon,
  FancyMobileHandIcon,
  FancyWalletsIcon,
  FancyZeroFeesIcon,
  FancyTickHandIcon,
  FancyYogaIcon,
  FancySafeEthIcon,
  FancyCryptoIcon,
  FancyOrderCardIcon,
  FancyCreateWalletIcon,
  FancyFirstTradeIcon,
  FancyPriceAlertIcon,
  FancyBitcoinInterestAccountIcon,
  FancyTopUpIcon,
  FancyWalletIcon,
  FancyCoinBowlEthIcon,
  FancyCoinBowlBtcIcon,
  FancySafeIcon,
  FancyTanIcon,
  FancyPairingSuccessIcon,
  FancySandtimerIcon,
  FancyConfirmedWalletsIcon,
};
