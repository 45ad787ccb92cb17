/* eslint-disable */
// Written by `npm run codegen`.
import { AppRatingPlatform } from '@corvane/constants/api';
import { AppRatingStatus } from '@corvane/constants/api';
import { CryptoSettlementType } from '@corvane/constants/api';
import { CryptoType } from '@corvane/constants/api';
import { CurrenciesResendOtp } from '@corvane/constants/api';
import { Currency } from '@corvane/constants/api';
import { CurrencyPair } from '@corvane/constants/api';
import { EmailChangeError } from '@corvane/constants/api';
import { ExpectedTransactionVolume } from '@corvane/constants/api';
import { FeatureStatus } from '@corvane/constants/api';
import { FeeType } from '@corvane/constants/api';
import { GetTransactionsScope } from '@corvane/constants/api';
import { HistoricalPricesDataCurrency } from '@corvane/constants/api';
import { HistoricalPricesDataPreset } from '@corvane/constants/api';
import { Iso2Countries } from '@corvane/constants/api';
import { Iso3Countries } from '@corvane/constants/api';
import { Locale } from '@corvane/constants/api';
import { NotificationMood } from '@corvane/constants/api';
import { Platform } from '@corvane/constants/api';
import { PortfolioBinning } from '@corvane/constants/api';
import { PortfolioBtcPierStatus } from '@corvane/constants/api';
import { PortfolioBtcStatus } from '@corvane/constants/api';
import { PortfolioCustodyBtcStatus } from '@corvane/constants/api';
import { PortfolioCustodyEthStatus } from '@corvane/constants/api';
import { PortfolioCustodyUsdcStatus } from '@corvane/constants/api';
import { PortfolioEthPierStatus } from '@corvane/constants/api';
import { PortfolioEthStatus } from '@corvane/constants/api';
import { PriceAlertStatus } from '@corvane/constants/api';
import { PriceAlertType } from '@corvane/constants/api';
import { Reoccurrence } from '@corvane/constants/api';
import { SavingsPlanCurrency } from '@corvane/constants/api';
import { SavingsPlansInterval } from '@corvane/constants/api';
import { StrigaAccountPurpose } from '@corvane/constants/api';
import { StrigaIndustries } from '@corvane/constants/api';
import { StrigaSourceOfIncome } from '@corvane/constants/api';
import { TermsAndConditionsProductNameType } from '@corvane/constants/api';
import { TransactionAreas } from '@corvane/constants/api';
import { TransactionType } from '@corvane/constants/api';
import { TriggerType } from '@corvane/constants/api';
import { WalletTypes } from '@corvane/constants/api';
export type Maybe<T> = T | null;
export type InputMaybe<T> = Maybe<T>;
export type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
export type MakeOptional<T, K extends keyof T> = Omit<T, K> & { [SubKey in K]?: Maybe<T[SubKey]> };
export type MakeMaybe<T, K extends keyof T> = Omit<T, K> & { [SubKey in K]: Maybe<T[SubKey]> };
export type MakeEmpty<T extends { [key: string]: unknown }, K extends keyof T> = { [_ in K]?: never };
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/** All built-in and custom scalars, mapped to their actual values */
export type Scalars = {
  ID: { input: string; output: string; }
  String: { input: string; output: string; }
  Boolean: { input: boolean; output: boolean; }
  Int: { input: number; output: number; }
  Float: { input: number; output: number; }
  /** Any JSON object. */
  JSON: { input: Record<string, unknown>; output: Record<string, unknown>; }
  /** A point in time in ISO 8601. */
  DateTime: { input: string; output: string; }
};

export type OnboardingStateInput = {
  step?: InputMaybe<Scalars['Int']['input']>;
  firstName?: InputMaybe<Scalars['String']['input']>;
  lastName?: InputMaybe<Scalars['String']['input']>;
  email?: InputMaybe<Scalars['String']['input']>;
  country?: InputMaybe<Scalars['String']['input']>;
  document?: InputMaybe<Scalars['String']['input']>;
  fatcaRelevant?: InputMaybe<Scalars['Boolean']['input']>;
  corvaneTermsAndConditionsSignedAt?: InputMaybe<Scalars['String']['input']>;
  corvanePrivacyPolicySignedAt?: InputMaybe<Scalars['String']['input']>;
  marketing?: InputMaybe<Scalars['String']['input']>;
  password?: InputMaybe<Scalars['String']['input']>;
  passwordConfirmation?: InputMaybe<Scalars['String']['input']>;
  salutation?: InputMaybe<Scalars['String']['input']>;
  birthDate?: InputMaybe<Scalars['String']['input']>;
  birthCountry?: InputMaybe<Scalars['String']['input']>;
  birthCity?: InputMaybe<Scalars['String']['input']>;
  nationality?: InputMaybe<Scalars['String']['input']>;
  employmentStatus?: InputMaybe<Scalars['String']['input']>;
  employmentIndustry?: InputMaybe<Scalars['String']['input']>;
  employmentPosition?: InputMaybe<Scalars['String']['input']>;
  phoneCode?: InputMaybe<Scalars['String']['input']>;
  phoneNumber?: InputMaybe<Scalars['String']['input']>;
  addressCountry?: InputMaybe<Scalars['String']['input']>;
  addressCity?: InputMaybe<Scalars['String']['input']>;
  addressStreet?: InputMaybe<Scalars['String']['input']>;
  addressNumber?: InputMaybe<Scalars['String']['input']>;
  addressAdditional?: InputMaybe<Scalars['String']['input']>;
  addressPostcode?: InputMaybe<Scalars['String']['input']>;
  addressState?: InputMaybe<Scalars['String']['input']>;
  addressPlaceId?: InputMaybe<Scalars['String']['input']>;
  addressFormLockedFields?: InputMaybe<AddressFormLockedFieldsInput>;
  googleServerAuthCode?: InputMaybe<Scalars['String']['input']>;
  isInterestedIn?: InputMaybe<Scalars['String']['input']>;
  isOnboardedInMobile?: InputMaybe<Scalars['Boolean']['input']>;
};

export type AddressFormLockedFieldsInput = {
  street: Scalars['Boolean']['input'];
  city: Scalars['Boolean']['input'];
  number: Scalars['Boolean']['input'];
  postcode: Scalars['Boolean']['input'];
};

export type CardsOnboardingStateInput = {
  isInitialised?: InputMaybe<Scalars['Boolean']['input']>;
  step?: InputMaybe<Scalars['Int']['input']>;
  firstName?: InputMaybe<Scalars['String']['input']>;
  lastName?: InputMaybe<Scalars['String']['input']>;
  birthDate?: InputMaybe<Scalars['String']['input']>;
  addressField1?: InputMaybe<Scalars['String']['input']>;
  addressField2?: InputMaybe<Scalars['String']['input']>;
  addressCity?: InputMaybe<Scalars['String']['input']>;
  addressPostalCode?: InputMaybe<Scalars['String']['input']>;
  addressState?: InputMaybe<Scalars['String']['input']>;
  addressCountry?: InputMaybe<Scalars['String']['input']>;
  email?: InputMaybe<Scalars['String']['input']>;
  phoneCode?: InputMaybe<Scalars['String']['input']>;
  phoneNumber?: InputMaybe<Scalars['String']['input']>;
  kycLink?: InputMaybe<Scalars['String']['input']>;
  acceptedStrigaTerms?: InputMaybe<Scalars['Boolean']['input']>;
  acceptedStrigaPrivacyPolicy?: InputMaybe<Scalars['Boolean']['input']>;
};

export type CreateWalletStepInput = {
  navState: Scalars['String']['input'];
};

export type KeypairInput = {
  prv: Scalars['String']['input'];
  pub: Scalars['String']['input'];
  phrase: Scalars['String']['input'];
};

export type UpdateBtcCreateWalletStateInput = {
  password?: InputMaybe<Scalars['String']['input']>;
  stepsUnlocked?: InputMaybe<Array<CreateWalletStepInput>>;
  mainKeypair?: InputMaybe<KeypairInput>;
  backupKeypair?: InputMaybe<KeypairInput>;
  mainKeypairConfirmed?: InputMaybe<Scalars['Boolean']['input']>;
  backupKeypairConfirmed?: InputMaybe<Scalars['Boolean']['input']>;
};

export type SeedKeypairInput = {
  address: Scalars['String']['input'];
  masterSeedHex: Scalars['String']['input'];
  phrase: Scalars['String']['input'];
};

export type UpdateEthCreateWalletStateInput = {
  biometricSet?: InputMaybe<Scalars['Boolean']['input']>;
  stepsUnlocked?: InputMaybe<Array<CreateWalletStepInput>>;
  mainKeypair?: InputMaybe<SeedKeypairInput>;
  mainKeypairConfirmed?: InputMaybe<Scalars['Boolean']['input']>;
  walletDerivationPath?: InputMaybe<Scalars['String']['input']>;
};

export type UpdateMpcCreateWalletStateInput = {
  biometricSet?: InputMaybe<Scalars['Boolean']['input']>;
  stepsUnlocked?: InputMaybe<Array<CreateWalletStepInput>>;
  mainKeypair?: InputMaybe<SeedKeypairInput>;
  mainKeypairConfirmed?: InputMaybe<Scalars['Boolean']['input']>;
  walletDerivationPath?: InputMaybe<Scalars['String']['input']>;
};

export type WealthSendCryptoInput = {
  deepLinkSendCrypto?: InputMaybe<Scalars['Boolean']['input']>;
  address?: InputMaybe<Scalars['String']['input']>;
  amount?: InputMaybe<Scalars['String']['input']>;
  currency?: InputMaybe<Scalars['String']['input']>;
};

export { AppRatingPlatform };

export { AppRatingStatus };

export { CryptoSettlementType };

export { CryptoType };

export { CurrenciesResendOtp };

export { Currency };

export { CurrencyPair };

export { EmailChangeError };

export { ExpectedTransactionVolume };

export { FeatureStatus };

export { FeeType };

export { GetTransactionsScope };

export { HistoricalPricesDataCurrency };

export { HistoricalPricesDataPreset };

export { Iso2Countries };

export { Iso3Countries };

export { Locale };

export { NotificationMood };

export { Platform };

export { PortfolioBinning };

export { PortfolioBtcPierStatus };

export { PortfolioBtcStatus };

export { PortfolioCustodyBtcStatus };

export { PortfolioCustodyEthStatus };

export { PortfolioCustodyUsdcStatus };

export { PortfolioEthPierStatus };

export { PortfolioEthStatus };

export { PriceAlertStatus };

export { PriceAlertType };

export { Reoccurrence };

export { SavingsPlanCurrency };

export { SavingsPlansInterval };

export { StrigaAccountPurpose };

export { StrigaIndustries };

export { StrigaSourceOfIncome };

export { TermsAndConditionsProductNameType };

export { TransactionAreas };

export { TransactionType };

export { TriggerType };

export { WalletTypes };

export type AuthenticateParamsInput = {
  user?: InputMaybe<AuthenticateUserInput>;
  /** The digest, never the password itself. */
  password?: InputMaybe<Scalars['String']['input']>;
  /** The two-factor code, or a request code such as AUTHENTICATE_TEMPORAL_UNVERIFIED_USER. */
  code?: InputMaybe<Scalars['String']['input']>;
  mfaToken?: InputMaybe<Scalars['String']['input']>;
  /** The captcha's token. */
  token?: InputMaybe<Scalars['String']['input']>;
  marketing?: InputMaybe<Scalars['Boolean']['input']>;
  /** Proof that the request was made by the app. */
  edoc?: InputMaybe<Scalars['String']['input']>;
};

export type AuthenticateUserInput = {
  email?: InputMaybe<Scalars['String']['input']>;
};

export type CreateUserAppInput = {
  email: Scalars['String']['input'];
  password: Scalars['String']['input'];
};

export type SaveUtmInput = {
  utm_campaign?: InputMaybe<Scalars['String']['input']>;
  utm_medium?: InputMaybe<Scalars['String']['input']>;
  utm_source?: InputMaybe<Scalars['String']['input']>;
  utm_content?: InputMaybe<Scalars['String']['input']>;
  utm_term?: InputMaybe<Scalars['String']['input']>;
  impactradius_click_id?: InputMaybe<Scalars['String']['input']>;
};

export type TwoFactorSecretInput = {
  ascii?: InputMaybe<Scalars['String']['input']>;
  base32: Scalars['String']['input'];
  hex?: InputMaybe<Scalars['String']['input']>;
  qr_code_ascii?: InputMaybe<Scalars['String']['input']>;
  qr_code_hex?: InputMaybe<Scalars['String']['input']>;
  qr_code_base32?: InputMaybe<Scalars['String']['input']>;
  google_auth_qr?: InputMaybe<Scalars['String']['input']>;
  otpauth_url?: InputMaybe<Scalars['String']['input']>;
};
