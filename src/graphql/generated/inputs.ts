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
/**
 * Covers null but not `undefined`. In the inputs below the `?` on the property adds that second
 * case, so `field?: InputMaybe<X>` can be left out, null or an `X`, and GraphQL keeps a left-out
 * field distinct from one sent as null.
 */
export type Maybe<T> = T | null;
export type InputMaybe<T> = Maybe<T>;
/**
 * Copies each property with its optional mark unchanged. It adds no check at run time, and surplus
 * keys are still reported only for object literals written in place.
 */
export type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/**
 * Makes the chosen keys both optional and nullable and leaves the rest alone: `MakeOptional<{ a:
 * string; b: number }, 'a'>` gives `{ b: number; a?: string | null }`.
 */
export type MakeOptional<T, K extends keyof T> = Omit<T, K> & { [SubKey in K]?: Maybe<T[SubKey]> };
/**
 * Here the chosen keys stay mandatory and only gain null, so the same example gives `{ b: number;
 * a: string | null }`, and leaving out `a` is an error.
 */
export type MakeMaybe<T, K extends keyof T> = Omit<T, K> & { [SubKey in K]: Maybe<T[SubKey]> };
/**
 * Keeps nothing of `T` but the names in `K`, each of which may be absent and can hold no value;
 * the remaining properties of `T` are dropped, not copied.
 */
export type MakeEmpty<T extends { [key: string]: unknown }, K extends keyof T> = { [_ in K]?: never };
/**
 * Describes data that may not have arrived yet: either the full `T`, or an object in which only
 * `__typename` and the fragment marker can have values. The marker's name starts with a space,
 * which no GraphQL field name can, so the two never collide.
 */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/** All built-in and custom scalars, mapped to their actual values */
export type Scalars = {
  /**
   * Text only, so a numeric id has to be turned into a string before it is used as an input.
   */
  ID: { input: string; output: string; }
  String: { input: string; output: string; }
  Boolean: { input: boolean; output: boolean; }
  /**
   * The compiler sees just `number`, but GraphQL's `Int` is a signed 32-bit whole number.
   * 2147483648 or 1.5 compiles and is then rejected by the server.
   */
  Int: { input: number; output: number; }
  Float: { input: number; output: number; }
  /** A whole number, as text or as a number. */
  WholeNumber: { input: string | number; output: string | number; }
  /** Any JSON object. */
  JSON: { input: Record<string, unknown>; output: Record<string, unknown>; }
  /** A point in time in ISO 8601. */
  DateTime: { input: string; output: string; }
};

export type StrigaMobileInput = {
  number?: InputMaybe<Scalars['String']['input']>;
  countryCode?: InputMaybe<Scalars['String']['input']>;
};

/**
 * Every part is optional here, in contrast to the card address below, which insists on street
 * line, city and postal code. An address that is valid for a user may thus be too incomplete for a
 * card.
 */
export type StrigaAddressInput = {
  addressLine1?: InputMaybe<Scalars['String']['input']>;
  addressLine2?: InputMaybe<Scalars['String']['input']>;
  city?: InputMaybe<Scalars['String']['input']>;
  postalCode?: InputMaybe<Scalars['String']['input']>;
  state?: InputMaybe<Scalars['String']['input']>;
  country?: InputMaybe<Scalars['String']['input']>;
};

/**
 * All three parts are required once the object is given. They are plain numbers, so an impossible
 * date such as 31 February passes the compiler.
 */
export type StrigaDateOfBirthInput = {
  day: Scalars['Int']['input'];
  month: Scalars['Int']['input'];
  year: Scalars['Int']['input'];
};

export type CreateStrigaUserInput = {
  firstName?: InputMaybe<Scalars['String']['input']>;
  lastName?: InputMaybe<Scalars['String']['input']>;
  mobile?: InputMaybe<StrigaMobileInput>;
  address?: InputMaybe<StrigaAddressInput>;
  dateOfBirth?: InputMaybe<StrigaDateOfBirthInput>;
  /**
   * These two fields take the moment of acceptance as ISO 8601 text. `CardsOnboardingStateInput`
   * uses the same names for booleans, so its values cannot be copied across: `true` is not a time.
   */
  acceptedStrigaTerms?: InputMaybe<Scalars['DateTime']['input']>;
  acceptedStrigaPrivacyPolicy?: InputMaybe<Scalars['DateTime']['input']>;
};

/**
 * Offers the personal fields of the create input without the two acceptance times, so a consent
 * date cannot be changed through an update. An object reused from creation has to lose those
 * fields first, as GraphQL rejects unknown input fields.
 */
export type UpdateStrigaUserInput = {
  firstName?: InputMaybe<Scalars['String']['input']>;
  lastName?: InputMaybe<Scalars['String']['input']>;
  mobile?: InputMaybe<StrigaMobileInput>;
  address?: InputMaybe<StrigaAddressInput>;
  dateOfBirth?: InputMaybe<StrigaDateOfBirthInput>;
};

export type CreateStrigaCardInput = {
  currency: Scalars['String']['input'];
  threeDSecure: Scalars['String']['input'];
  type: Scalars['String']['input'];
  dispatchMethod?: InputMaybe<Scalars['String']['input']>;
  address?: InputMaybe<StrigaCardAddressInput>;
  referenceCode?: InputMaybe<Scalars['String']['input']>;
};

/**
 * Has no `state`, unlike the user's address, and passing a user's address object on unchanged
 * would make the server reject that extra field.
 */
export type StrigaCardAddressInput = {
  addressLine1: Scalars['String']['input'];
  addressLine2?: InputMaybe<Scalars['String']['input']>;
  city: Scalars['String']['input'];
  postalCode: Scalars['String']['input'];
  country?: InputMaybe<Scalars['String']['input']>;
};

/**
 * No limit is optional, so a change to one of them still has to send the full set. Start from the
 * current limits and replace the one that changes. The type does not check that the limits agree
 * with each other, for instance that a daily one stays below the monthly one.
 */
export type UpdateStrigaCardLimitsInput = {
  dailyOverallPurchase: Scalars['Float']['input'];
  dailyPurchase: Scalars['Float']['input'];
  dailyWithdrawal: Scalars['Float']['input'];
  monthlyOverallPurchase: Scalars['Float']['input'];
  monthlyPurchase: Scalars['Float']['input'];
  monthlyWithdrawal: Scalars['Float']['input'];
  transactionPurchase: Scalars['Float']['input'];
  transactionWithdrawal: Scalars['Float']['input'];
  weeklyOverallPurchase: Scalars['Float']['input'];
  weeklyPurchase: Scalars['Float']['input'];
  weeklyWithdrawal: Scalars['Float']['input'];
};

/**
 * As with the limits, all switches go together: turning off contactless payment means sending the
 * present values of the other two as well.
 */
export type UpdateStrigaCardSecurityInput = {
  contactlessEnabled: Scalars['Boolean']['input'];
  withdrawalEnabled: Scalars['Boolean']['input'];
  internetPurchaseEnabled: Scalars['Boolean']['input'];
};

/**
 * Everything is optional, so a partial object with just the fields of one step is valid, and `{}`
 * compiles too. `step` may be 0, which a truthiness test would take for missing.
 */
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
  /**
   * Text here, but a boolean in `AuthenticateParamsInput` and `CreateUserAppInput`, so the stored
   * value must be converted before it is used there. Casting will not do: `Boolean("false")` is
   * `true`.
   */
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

/**
 * The object as a whole can be left out of the onboarding state, but once present it must state a
 * flag for each of its four fields.
 */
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

/**
 * `prv` and `phrase` are secret key material in plain form, so keep objects of this type out of
 * logs and error reports. The phrase is a list of strings, and its order has to be preserved.
 */
export type KeypairInput = {
  prv: Scalars['String']['input'];
  pub: Scalars['String']['input'];
  phrase: Array<Scalars['String']['input']>;
};

export type UpdateBtcCreateWalletStateInput = {
  password?: InputMaybe<Scalars['String']['input']>;
  /**
   * The list itself may be null, its entries may not. It is sent as one value, with no way in this
   * type to say "add a step".
   */
  stepsUnlocked?: InputMaybe<Array<CreateWalletStepInput>>;
  mainKeypair?: InputMaybe<KeypairInput>;
  backupKeypair?: InputMaybe<KeypairInput>;
  mainKeypairConfirmed?: InputMaybe<Scalars['Boolean']['input']>;
  backupKeypairConfirmed?: InputMaybe<Scalars['Boolean']['input']>;
};

/**
 * Not interchangeable with `KeypairInput`: this one holds an address and the master seed in place
 * of a `prv` and `pub` pair. The seed and the phrase are just as secret.
 */
export type SeedKeypairInput = {
  address: Scalars['String']['input'];
  masterSeedHex: Scalars['String']['input'];
  phrase: Array<Scalars['String']['input']>;
};

export type UpdateEthCreateWalletStateInput = {
  biometricSet?: InputMaybe<Scalars['Boolean']['input']>;
  stepsUnlocked?: InputMaybe<Array<CreateWalletStepInput>>;
  mainKeypair?: InputMaybe<SeedKeypairInput>;
  mainKeypairConfirmed?: InputMaybe<Scalars['Boolean']['input']>;
  walletDerivationPath?: InputMaybe<Scalars['String']['input']>;
};

/**
 * Has exactly the same fields as the Ethereum input above. TypeScript compares types by structure,
 * so passing one where the other belongs compiles; the choice of mutation is what keeps the two
 * apart.
 */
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

/**
 * `pairDevice` takes this object as `pairingData`. Both fields are required, and `deviceId` is the
 * value with which the device is later looked up or unpaired.
 */
export type CreateDevicePairInput = {
  deviceId: Scalars['String']['input'];
  /** In Base64. */
  publicKey: Scalars['String']['input'];
};

/**
 * Accepts both `cardTransaction` and `marketing`, although each of the two settings queries
 * selects only one of them. A query result should not be sent back as it is: it can contain
 * `__typename`, which GraphQL rejects as an unknown input field unless it is stripped first.
 */
export type PushNotificationsConfigMapInput = {
  transaction?: InputMaybe<Scalars['Boolean']['input']>;
  cardTransaction?: InputMaybe<Scalars['Boolean']['input']>;
  marketing?: InputMaybe<Scalars['Boolean']['input']>;
  tradingLimit?: InputMaybe<Scalars['Boolean']['input']>;
  globalBtcPriceAlert?: InputMaybe<Scalars['Boolean']['input']>;
  globalEthPriceAlert?: InputMaybe<Scalars['Boolean']['input']>;
  userPriceAlerts?: InputMaybe<Scalars['Boolean']['input']>;
};

export type EmailNotificationsConfigMapInput = {
  transaction?: InputMaybe<Scalars['Boolean']['input']>;
  marketing?: InputMaybe<Scalars['Boolean']['input']>;
};

/**
 * Push and email settings are separate and both optional, so one channel can be sent without
 * mentioning the other.
 */
export type UpdateDisabledNotificationsInput = {
  pushNotificationsConfigMap?: InputMaybe<PushNotificationsConfigMapInput>;
  emailNotificationsConfigMap?: InputMaybe<EmailNotificationsConfigMapInput>;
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

/**
 * Passes on the imported binding and does not declare a second type, so a value taken from the
 * constants package and one taken from here match. The first two fields of `FeatureFlagsQuery`
 * rely on this export.
 */
export { FeatureStatus };

export { FeeType };

export { GetTransactionsScope };

export { HistoricalPricesDataCurrency };

export { HistoricalPricesDataPreset };

export { Iso2Countries };

export { Iso3Countries };

export { Locale };

export { NotificationMood };

/**
 * The push token mutation reaches this through `Types.Platform`; removing the export would break
 * the generated device operations.
 */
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

/**
 * Both ends are required, but nothing in the type stops `from` from being later than `to`.
 */
export type PortfolioPeriodInput = {
  from: Scalars['DateTime']['input'];
  to: Scalars['DateTime']['input'];
};

export type HistoricalPricesQueryInput = {
  currency: HistoricalPricesDataCurrency;
  preset: HistoricalPricesDataPreset;
};

export type GetUserPriceAlertsInput = {
  status?: InputMaybe<PriceAlertStatus>;
  currency?: InputMaybe<Currency>;
};

/**
 * The price is in whole euros, unlike the savings plans, which count in cents. An alert at 65,000
 * euros is sent as 65000, not 6500000.
 */
export type AddPriceAlertInput = {
  currency: Currency;
  /** Euros for a whole coin. */
  value: Scalars['Float']['input'];
};

/**
 * One request can name several alerts, and an alert to be removed singly still has to be wrapped
 * in a list. An empty list also satisfies the type.
 */
export type RemovePriceAlertsInput = {
  ids: Array<Scalars['String']['input']>;
};

/**
 * Amounts are in cents, so 25 euros is 2500. The timestamp is a `Float` because milliseconds since
 * the epoch, around 1700000000000, are far beyond the 2147483647 that GraphQL's `Int` can hold.
 * Passing seconds instead would land in January 1970.
 */
export type SavingsPlanInput = {
  /** Euro cents of each purchase. */
  amount: Scalars['Float']['input'];
  destinationCurrency: SavingsPlanCurrency;
  executionInterval: SavingsPlansInterval;
  /** Milliseconds since the epoch. */
  nextExecutionTimestamp: Scalars['Float']['input'];
  isEnable?: InputMaybe<Scalars['Boolean']['input']>;
};

/**
 * Leaves out `destinationCurrency`, so this input can change a plan's amount, rhythm, next run or
 * enabled state, but not what it buys.
 */
export type UpdateSavingsPlanInput = {
  /** Euro cents of each purchase. */
  amount?: InputMaybe<Scalars['Float']['input']>;
  executionInterval?: InputMaybe<SavingsPlansInterval>;
  /** Milliseconds since the epoch. */
  nextExecutionTimestamp?: InputMaybe<Scalars['Float']['input']>;
  isEnable?: InputMaybe<Scalars['Boolean']['input']>;
};

export type GetTransactionsSort = {
  field: Scalars['String']['input'];
  /**
   * Free text and not an enum, so a misspelt sort order is not caught by the compiler.
   */
  order?: InputMaybe<Scalars['String']['input']>;
};

export type GetTransactionInput = {
  domain?: InputMaybe<Scalars['String']['input']>;
  itemId?: InputMaybe<Scalars['String']['input']>;
};

export type GetSpecificStrigaTransactionInput = {
  domain?: InputMaybe<Scalars['String']['input']>;
  itemId?: InputMaybe<Scalars['String']['input']>;
};

/**
 * The amount is text in the smallest unit: 0.015 bitcoin is "1500000" satoshi. The destination is
 * named by the id of a whitelisted address, not by the address itself, so the whitelisting comes
 * first; the withdrawal input below has the same precondition.
 */
export type GetFeeEstimateInput = {
  currency: Currency;
  whitelistedAddressId: Scalars['String']['input'];
  /** Whole-number text in the smallest unit. */
  amount: Scalars['String']['input'];
};

export type CreateWhitelistedAddress = {
  address: Scalars['String']['input'];
  currency: Currency;
  network: Scalars['String']['input'];
};

/**
 * The amount already contains the fees, so they must not be added on top. With "100000" and a fee
 * of 1500, the recipient gets 98500.
 */
export type InitiateCryptoWithdrawal = {
  /** Whole-number text in the smallest unit, fees included. */
  amount: Scalars['String']['input'];
  whitelistedAddressId: Scalars['String']['input'];
};

export type InitiateLightningWithdrawalInput = {
  /** Satoshi, as whole-number text. */
  amount: Scalars['String']['input'];
  invoice: Scalars['String']['input'];
  memo?: InputMaybe<Scalars['String']['input']>;
};

/**
 * Cents as text: 12.50 euros is "1250". Round after multiplying by 100, since floating-point
 * products such as 1.1 * 100 are not whole.
 */
export type InitiateSepaTransfer = {
  destinationIban: Scalars['String']['input'];
  destinationBic: Scalars['String']['input'];
  /** Euro cents, as whole-number text. */
  amount: Scalars['String']['input'];
  memo?: InputMaybe<Scalars['String']['input']>;
};

export type ConfirmOtpTransfer = {
  challengeId: Scalars['String']['input'];
  /**
   * Kept as text so that leading zeros survive; as a number, "004217" would become 4217 and no
   * longer match.
   */
  code: Scalars['String']['input'];
};

/**
 * The unit depends on `sourceCurrency`, so when the user switches the direction of the swap the
 * amount has to be converted again, not just carried over.
 */
export type CreateStrigaSwapInput = {
  /** Whole-number text in the source's smallest unit. */
  amount: Scalars['String']['input'];
  sourceCurrency: Scalars['String']['input'];
  destinationCurrency: Scalars['String']['input'];
};

export type GenerateLnInvoiceInput = {
  /** Satoshi, as whole-number text. */
  amount: Scalars['String']['input'];
  memo?: InputMaybe<Scalars['String']['input']>;
};

/**
 * All fields are optional because one input serves several kinds of request, which `code` can tell
 * apart. The compiler therefore accepts even an empty object, and each caller has to see to it
 * that the fields its request needs are there.
 */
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
  anonymousId?: InputMaybe<Scalars['String']['input']>;
  email: Scalars['String']['input'];
  /** The digest, never the password itself. */
  password: Scalars['String']['input'];
  firstName?: InputMaybe<Scalars['String']['input']>;
  lastName?: InputMaybe<Scalars['String']['input']>;
  corvaneTermsAndConditionsSignedAt?: InputMaybe<Scalars['String']['input']>;
  corvanePrivacyPolicySignedAt?: InputMaybe<Scalars['String']['input']>;
  marketing?: InputMaybe<Scalars['Boolean']['input']>;
  locale?: InputMaybe<Scalars['String']['input']>;
  token?: InputMaybe<Scalars['String']['input']>;
  utm?: InputMaybe<Scalars['JSON']['input']>;
  splitIoId?: InputMaybe<Scalars['String']['input']>;
  edoc?: InputMaybe<Scalars['String']['input']>;
};

export type SaveUtmInput = {
  userId: Scalars['String']['input'];
  /** Where the install came from. */
  utm?: InputMaybe<Scalars['JSON']['input']>;
};

/**
 * Only `base32` is required; the other encodings and the QR values may be left out.
 */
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

/**
 * The rate is for 1000 bytes, so 12 satoshi a byte is 12000, and a transaction of 250 bytes then
 * costs 3000. `CreateTransactionInput` uses the same unit; a maximum worked out at one rate may be
 * too high for a transaction built at a greater one.
 */
export type BtcMaxSpendableInput = {
  /** Satoshi for 1000 bytes. */
  feeRate: Scalars['Float']['input'];
};

export type EthMaxSpendableInput = {
  /** Wei. */
  gasPrice: Scalars['String']['input'];
  isTrading?: InputMaybe<Scalars['Boolean']['input']>;
};

export type EthWalletSoftwareKeyInput = {
  deviceId: Scalars['String']['input'];
  walletId: Scalars['String']['input'];
};

/**
 * The private part is sent in encrypted form only, and `BackupKeychainInput` has no private part
 * at all, so a backup private key has no place in a wallet creation request.
 */
export type UserKeychainInput = {
  pub: Scalars['String']['input'];
  encryptedPrv: Scalars['String']['input'];
};

export type BackupKeychainInput = {
  pub: Scalars['String']['input'];
};

export type WalletCreationInput = {
  coin: Scalars['String']['input'];
  userKeychain: UserKeychainInput;
  backupKeychain: BackupKeychainInput;
};

/**
 * `softwareKey`, `initializationVector`, `tag` and `cipherAlgorithm` belong to a single encryption
 * and have to be sent as a set. Mixing in a vector or tag from another run would make the key
 * impossible to decrypt.
 */
export type EthWalletCreationInput = {
  address: Scalars['String']['input'];
  cipherAlgorithm: Scalars['String']['input'];
  coin: Scalars['String']['input'];
  deviceId: Scalars['String']['input'];
  initializationVector: Scalars['String']['input'];
  softwareKey: Scalars['String']['input'];
  tag: Scalars['String']['input'];
  walletDerivationPath: Scalars['String']['input'];
};

/**
 * The same as the creation input without `coin`. TypeScript lets a creation object held in a
 * variable through, since it has every field needed, but GraphQL rejects the surplus `coin`.
 */
export type EthRestoreWalletInput = {
  address: Scalars['String']['input'];
  cipherAlgorithm: Scalars['String']['input'];
  deviceId: Scalars['String']['input'];
  initializationVector: Scalars['String']['input'];
  softwareKey: Scalars['String']['input'];
  tag: Scalars['String']['input'];
  walletDerivationPath: Scalars['String']['input'];
};

/**
 * Satoshi fit in a plain number: even 21 million bitcoin is 2.1e15, below the 9007199254740991 up
 * to which JavaScript counts exactly. Convert and round before sending, because a fraction of a
 * satoshi would still pass as a `Float`.
 */
export type CreateTransactionInput = {
  walletId: Scalars['String']['input'];
  address: Scalars['String']['input'];
  /** Satoshi. */
  amount: Scalars['Float']['input'];
  /** Satoshi for 1000 bytes. */
  feeRate: Scalars['Float']['input'];
};

export type SendTransactionInput = {
  walletId: Scalars['String']['input'];
  txHex: Scalars['String']['input'];
};

/**
 * Wei is sent as text because one ether, 10^18 wei, already exceeds the exact range of a
 * JavaScript number. 1.5 ether is "1500000000000000000". A gas price of 20 gwei is "20000000000",
 * and with 21000 gas it costs 420000000000000 wei. Calculate with `BigInt` or a similar type,
 * since a large `Number` may also print as "1e+21".
 */
export type EthTransactionCreationInput = {
  walletId: Scalars['String']['input'];
  address: Scalars['String']['input'];
  /** Wei, as whole-number text. */
  amount: Scalars['String']['input'];
  /** Wei. */
  gasPrice: Scalars['String']['input'];
  deviceId: Scalars['String']['input'];
};

/**
 * The signature is sent along with the challenge, time and device it relates to, so these values
 * should come from the same signing step.
 */
export type SignResultInput = {
  signature: Scalars['String']['input'];
  signedAt: Scalars['String']['input'];
  deviceId: Scalars['String']['input'];
  challenge: Scalars['String']['input'];
};

export type EthTransactionSendInput = {
  walletId: Scalars['String']['input'];
  signedTxHex: Scalars['String']['input'];
  signResult: SignResultInput;
  /** The transaction that this one replaces, empty for a new one. */
  previousTxId?: InputMaybe<Scalars['String']['input']>;
};

/**
 * Names the transaction by id and carries no signed data, in contrast to the send input above,
 * which needs `signedTxHex` and a `signResult`.
 */
export type EthTransactionRebroadcastInput = {
  txId: Scalars['String']['input'];
  deviceId: Scalars['String']['input'];
};
