/* eslint-disable */
// Written by `npm run codegen`.
export const AppRatingPlatform = {
  ANDROID: 'ANDROID',
  IOS: 'IOS',
} as const;
export type AppRatingPlatform = (typeof AppRatingPlatform)[keyof typeof AppRatingPlatform];

export const AppRatingStatus = {
  NOTNOW: 'NOTNOW',
  RATEDNOW: 'RATEDNOW',
  SENTFEEDBACK: 'SENTFEEDBACK',
} as const;
export type AppRatingStatus = (typeof AppRatingStatus)[keyof typeof AppRatingStatus];

export const CryptoSettlementType = {
  OFF_CHAIN: 'OFF_CHAIN',
  ON_CHAIN: 'ON_CHAIN',
} as const;
export type CryptoSettlementType = (typeof CryptoSettlementType)[keyof typeof CryptoSettlementType];

export const CryptoType = {
  BTC: 'BTC',
  ETH: 'ETH',
  USDC: 'USDC',
} as const;
export type CryptoType = (typeof CryptoType)[keyof typeof CryptoType];

export const CurrenciesResendOtp = {
  BTC: 'btc',
  ETH: 'eth',
  EUR: 'eur',
  USDC: 'usdc',
} as const;
export type CurrenciesResendOtp = (typeof CurrenciesResendOtp)[keyof typeof CurrenciesResendOtp];

export const Currency = {
  BTC: 'BTC',
  ETH: 'ETH',
  EUR: 'EUR',
  USDC: 'USDC',
} as const;
export type Currency = (typeof Currency)[keyof typeof Currency];

export const CurrencyPair = {
  BTCEUR: 'BTCEUR',
  BTCUSDC: 'BTCUSDC',
  ETHEUR: 'ETHEUR',
  USDCEUR: 'USDCEUR',
} as const;
export type CurrencyPair = (typeof CurrencyPair)[keyof typeof CurrencyPair];

export const EmailChangeError = {
  GENERIC: 'GENERIC',
  LINK_EXPIRED: 'LINK_EXPIRED',
  LINK_INVALID: 'LINK_INVALID',
  LINK_SPENT: 'LINK_SPENT',
  NETWORK: 'NETWORK',
} as const;
export type EmailChangeError = (typeof EmailChangeError)[keyof typeof EmailChangeError];

export const ExpectedTransactionVolume = {
  BETWEEN_1000_AND_5000_EUR: 'BETWEEN_1000_AND_5000_EUR',
  BETWEEN_5000_AND_10000_EUR: 'BETWEEN_5000_AND_10000_EUR',
  BETWEEN_10000_AND_15000_EUR: 'BETWEEN_10000_AND_15000_EUR',
  LESS_THAN_1000_EUR: 'LESS_THAN_1000_EUR',
  MORE_THAN_15000_EUR: 'MORE_THAN_15000_EUR',
} as const;
export type ExpectedTransactionVolume = (typeof ExpectedTransactionVolume)[keyof typeof ExpectedTransactionVolume];

export const FeatureStatus = {
  DISABLED: 'DISABLED',
  ENABLED: 'ENABLED',
} as const;
export type FeatureStatus = (typeof FeatureStatus)[keyof typeof FeatureStatus];

export const FeeType = {
  CORVANE: 'CORVANE',
  FLAT: 'FLAT',
  NETWORK: 'NETWORK',
} as const;
export type FeeType = (typeof FeeType)[keyof typeof FeeType];

export const GetTransactionsScope = {
  BTC: 'BTC',
  CRYPTO: 'CRYPTO',
  ETH: 'ETH',
  FIAT: 'FIAT',
} as const;
export type GetTransactionsScope = (typeof GetTransactionsScope)[keyof typeof GetTransactionsScope];

export const HistoricalPricesDataCurrency = {
  BTC: 'BTC',
  ETH: 'ETH',
} as const;
export type HistoricalPricesDataCurrency = (typeof HistoricalPricesDataCurrency)[keyof typeof HistoricalPricesDataCurrency];

export const HistoricalPricesDataPreset = {
  DAY: 'DAY',
  MONTH: 'MONTH',
  WEEK: 'WEEK',
  YEAR: 'YEAR',
} as const;
export type HistoricalPricesDataPreset = (typeof HistoricalPricesDataPreset)[keyof typeof HistoricalPricesDataPreset];

export const Iso2Countries = {
  AD: 'AD',
  AE: 'AE',
  AF: 'AF',
  AG: 'AG',
  AI: 'AI',
  AL: 'AL',
  AM: 'AM',
  AN: 'AN',
  AO: 'AO',
  AQ: 'AQ',
  AR: 'AR',
  AS: 'AS',
  AT: 'AT',
  AU: 'AU',
  AW: 'AW',
  AX: 'AX',
  AZ: 'AZ',
  BA: 'BA',
  BB: 'BB',
  BD: 'BD',
  BE: 'BE',
  BF: 'BF',
  BG: 'BG',
  BH: 'BH',
  BI: 'BI',
  BJ: 'BJ',
  BL: 'BL',
  BM: 'BM',
  BN: 'BN',
  BO: 'BO',
  BR: 'BR',
  BS: 'BS',
  BT: 'BT',
  BV: 'BV',
  BW: 'BW',
  BY: 'BY',
  BZ: 'BZ',
  CA: 'CA',
  CC: 'CC',
  CD: 'CD',
  CF: 'CF',
  CG: 'CG',
  CH: 'CH',
  CI: 'CI',
  CK: 'CK',
  CL: 'CL',
  CM: 'CM',
  CN: 'CN',
  CO: 'CO',
  CR: 'CR',
  CU: 'CU',
  CV: 'CV',
  CX: 'CX',
  CY: 'CY',
  CZ: 'CZ',
  DE: 'DE',
  DJ: 'DJ',
  DK: 'DK',
  DM: 'DM',
  DO: 'DO',
  DZ: 'DZ',
  EC: 'EC',
  EE: 'EE',
  EG: 'EG',
  EH: 'EH',
  ER: 'ER',
  ES: 'ES',
  ET: 'ET',
  FI: 'FI',
  FJ: 'FJ',
  FK: 'FK',
  FM: 'FM',
  FO: 'FO',
  FR: 'FR',
  GA: 'GA',
  GB: 'GB',
  GD: 'GD',
  GE: 'GE',
  GF: 'GF',
  GG: 'GG',
  GH: 'GH',
  GI: 'GI',
  GL: 'GL',
  GM: 'GM',
  GN: 'GN',
  GP: 'GP',
  GQ: 'GQ',
  GR: 'GR',
  GS: 'GS',
  GT: 'GT',
  GU: 'GU',
  GW: 'GW',
  GY: 'GY',
  HK: 'HK',
  HM: 'HM',
  HN: 'HN',
  HR: 'HR',
  HT: 'HT',
  HU: 'HU',
  ID: 'ID',
  IE: 'IE',
  IL: 'IL',
  IM: 'IM',
  IN: 'IN',
  IO: 'IO',
  IQ: 'IQ',
  IR: 'IR',
  IS: 'IS',
  IT: 'IT',
  JE: 'JE',
  JM: 'JM',
  JO: 'JO',
  JP: 'JP',
  KE: 'KE',
  KG: 'KG',
  KH: 'KH',
  KI: 'KI',
  KM: 'KM',
  KN: 'KN',
  KR: 'KR',
  KW: 'KW',
  KY: 'KY',
  KZ: 'KZ',
  LA: 'LA',
  LB: 'LB',
  LC: 'LC',
  LI: 'LI',
  LK: 'LK',
  LR: 'LR',
  LS: 'LS',
  LT: 'LT',
  LU: 'LU',
  LV: 'LV',
  LY: 'LY',
  MA: 'MA',
  MC: 'MC',
  MD: 'MD',
  ME: 'ME',
  MF: 'MF',
  MG: 'MG',
  MH: 'MH',
  MK: 'MK',
  ML: 'ML',
  MM: 'MM',
  MN: 'MN',
  MO: 'MO',
  MP: 'MP',
  MQ: 'MQ',
  MR: 'MR',
  MS: 'MS',
  MT: 'MT',
  MU: 'MU',
  MV: 'MV',
  MW: 'MW',
  MX: 'MX',
  MY: 'MY',
  MZ: 'MZ',
  NA: 'NA',
  NC: 'NC',
  NE: 'NE',
  NF: 'NF',
  NG: 'NG',
  NI: 'NI',
  NL: 'NL',
  NO: 'NO',
  NP: 'NP',
  NR: 'NR',
  NU: 'NU',
  NZ: 'NZ',
  OM: 'OM',
  PA: 'PA',
  PE: 'PE',
  PF: 'PF',
  PG: 'PG',
  PH: 'PH',
  PK: 'PK',
  PL: 'PL',
  PM: 'PM',
  PN: 'PN',
  PR: 'PR',
  PS: 'PS',
  PT: 'PT',
  PW: 'PW',
  PY: 'PY',
  QA: 'QA',
  RE: 'RE',
  RO: 'RO',
  RS: 'RS',
  RU: 'RU',
  RW: 'RW',
  SA: 'SA',
  SB: 'SB',
  SC: 'SC',
  SD: 'SD',
  SE: 'SE',
  SG: 'SG',
  SH: 'SH',
  SI: 'SI',
  SJ: 'SJ',
  SK: 'SK',
  SL: 'SL',
  SM: 'SM',
  SN: 'SN',
  SO: 'SO',
  SR: 'SR',
  ST: 'ST',
  SV: 'SV',
  SY: 'SY',
  SZ: 'SZ',
  TC: 'TC',
  TD: 'TD',
  TF: 'TF',
  TG: 'TG',
  TH: 'TH',
  TJ: 'TJ',
  TK: 'TK',
  TL: 'TL',
  TM: 'TM',
  TN: 'TN',
  TO: 'TO',
  TR: 'TR',
  TT: 'TT',
  TV: 'TV',
  TW: 'TW',
  TZ: 'TZ',
  UA: 'UA',
  UG: 'UG',
  UM: 'UM',
  US: 'US',
  UY: 'UY',
  UZ: 'UZ',
  VA: 'VA',
  VC: 'VC',
  VE: 'VE',
  VG: 'VG',
  VI: 'VI',
  VN: 'VN',
  VU: 'VU',
  WF: 'WF',
  WS: 'WS',
  YE: 'YE',
  YT: 'YT',
  ZA: 'ZA',
  ZM: 'ZM',
  ZW: 'ZW',
} as const;
export type Iso2Countries = (typeof Iso2Countries)[keyof typeof Iso2Countries];

export const Iso3Countries = {
  ABW: 'ABW',
  AFG: 'AFG',
  AGO: 'AGO',
  AIA: 'AIA',
  ALA: 'ALA',
  ALB: 'ALB',
  AND: 'AND',
  ARE: 'ARE',
  ARG: 'ARG',
  ARM: 'ARM',
  ASM: 'ASM',
  ATA: 'ATA',
  ATF: 'ATF',
  ATG: 'ATG',
  AUS: 'AUS',
  AUT: 'AUT',
  AZE: 'AZE',
  BDI: 'BDI',
  BEL: 'BEL',
  BEN: 'BEN',
  BES: 'BES',
  BFA: 'BFA',
  BGD: 'BGD',
  BGR: 'BGR',
  BHR: 'BHR',
  BHS: 'BHS',
  BIH: 'BIH',
  BLM: 'BLM',
  BLR: 'BLR',
  BLZ: 'BLZ',
  BMU: 'BMU',
  BOL: 'BOL',
  BRA: 'BRA',
  BRB: 'BRB',
  BRN: 'BRN',
  BTN: 'BTN',
  BVT: 'BVT',
  BWA: 'BWA',
  CAF: 'CAF',
  CAN: 'CAN',
  CCK: 'CCK',
  CHE: 'CHE',
  CHL: 'CHL',
  CHN: 'CHN',
  CIV: 'CIV',
  CMR: 'CMR',
  COD: 'COD',
  COG: 'COG',
  COK: 'COK',
  COL: 'COL',
  COM: 'COM',
  CPV: 'CPV',
  CRI: 'CRI',
  CUB: 'CUB',
  CUW: 'CUW',
  CXR: 'CXR',
  CYM: 'CYM',
  CYP: 'CYP',
  CZE: 'CZE',
  DEU: 'DEU',
  DJI: 'DJI',
  DMA: 'DMA',
  DNK: 'DNK',
  DOM: 'DOM',
  DZA: 'DZA',
  ECU: 'ECU',
  EGY: 'EGY',
  ERI: 'ERI',
  ESH: 'ESH',
  ESP: 'ESP',
  EST: 'EST',
  ETH: 'ETH',
  FIN: 'FIN',
  FJI: 'FJI',
  FLK: 'FLK',
  FRA: 'FRA',
  FRO: 'FRO',
  FSM: 'FSM',
  GAB: 'GAB',
  GBR: 'GBR',
  GEO: 'GEO',
  GGY: 'GGY',
  GHA: 'GHA',
  GIB: 'GIB',
  GIN: 'GIN',
  GLP: 'GLP',
  GMB: 'GMB',
  GNB: 'GNB',
  GNQ: 'GNQ',
  GRC: 'GRC',
  GRD: 'GRD',
  GRL: 'GRL',
  GTM: 'GTM',
  GUF: 'GUF',
  GUM: 'GUM',
  GUY: 'GUY',
  HKG: 'HKG',
  HMD: 'HMD',
  HND: 'HND',
  HRV: 'HRV',
  HTI: 'HTI',
  HUN: 'HUN',
  IDN: 'IDN',
  IMN: 'IMN',
  IND: 'IND',
  IOT: 'IOT',
  IRL: 'IRL',
  IRN: 'IRN',
  IRQ: 'IRQ',
  ISL: 'ISL',
  ISR: 'ISR',
  ITA: 'ITA',
  JAM: 'JAM',
  JEY: 'JEY',
  JOR: 'JOR',
  JPN: 'JPN',
  KAZ: 'KAZ',
  KEN: 'KEN',
  KGZ: 'KGZ',
  KHM: 'KHM',
  KIR: 'KIR',
  KNA: 'KNA',
  KOR: 'KOR',
  KWT: 'KWT',
  LAO: 'LAO',
  LBN: 'LBN',
  LBR: 'LBR',
  LBY: 'LBY',
  LCA: 'LCA',
  LIE: 'LIE',
  LKA: 'LKA',
  LSO: 'LSO',
  LTU: 'LTU',
  LUX: 'LUX',
  LVA: 'LVA',
  MAC: 'MAC',
  MAF: 'MAF',
  MAR: 'MAR',
  MCO: 'MCO',
  MDA: 'MDA',
  MDG: 'MDG',
  MDV: 'MDV',
  MEX: 'MEX',
  MHL: 'MHL',
  MKD: 'MKD',
  MLI: 'MLI',
  MLT: 'MLT',
  MMR: 'MMR',
  MNE: 'MNE',
  MNG: 'MNG',
  MNP: 'MNP',
  MOZ: 'MOZ',
  MRT: 'MRT',
  MSR: 'MSR',
  MTQ: 'MTQ',
  MUS: 'MUS',
  MWI: 'MWI',
  MYS: 'MYS',
  MYT: 'MYT',
  NAM: 'NAM',
  NCL: 'NCL',
  NER: 'NER',
  NFK: 'NFK',
  NGA: 'NGA',
  NIC: 'NIC',
  NIU: 'NIU',
  NLD: 'NLD',
  NOR: 'NOR',
  NPL: 'NPL',
  NRU: 'NRU',
  NZL: 'NZL',
  OMN: 'OMN',
  PAK: 'PAK',
  PAN: 'PAN',
  PCN: 'PCN',
  PER: 'PER',
  PHL: 'PHL',
  PLW: 'PLW',
  PNG: 'PNG',
  POL: 'POL',
  PRI: 'PRI',
  PRK: 'PRK',
  PRT: 'PRT',
  PRY: 'PRY',
  PSE: 'PSE',
  PYF: 'PYF',
  QAT: 'QAT',
  REU: 'REU',
  ROU: 'ROU',
  RUS: 'RUS',
  RWA: 'RWA',
  SAU: 'SAU',
  SDN: 'SDN',
  SEN: 'SEN',
  SGP: 'SGP',
  SGS: 'SGS',
  SHN: 'SHN',
  SJM: 'SJM',
  SLB: 'SLB',
  SLE: 'SLE',
  SLV: 'SLV',
  SMR: 'SMR',
  SOM: 'SOM',
  SPM: 'SPM',
  SRB: 'SRB',
  SSD: 'SSD',
  STP: 'STP',
  SUR: 'SUR',
  SVK: 'SVK',
  SVN: 'SVN',
  SWE: 'SWE',
  SWZ: 'SWZ',
  SXM: 'SXM',
  SYC: 'SYC',
  SYR: 'SYR',
  TCA: 'TCA',
  TCD: 'TCD',
  TGO: 'TGO',
  THA: 'THA',
  TJK: 'TJK',
  TKL: 'TKL',
  TKM: 'TKM',
  TLS: 'TLS',
  TON: 'TON',
  TTO: 'TTO',
  TUN: 'TUN',
  TUR: 'TUR',
  TUV: 'TUV',
  TWN: 'TWN',
  TZA: 'TZA',
  UGA: 'UGA',
  UKR: 'UKR',
  UMI: 'UMI',
  URY: 'URY',
  USA: 'USA',
  UZB: 'UZB',
  VAT: 'VAT',
  VCT: 'VCT',
  VEN: 'VEN',
  VGB: 'VGB',
  VIR: 'VIR',
  VNM: 'VNM',
  VUT: 'VUT',
  WLF: 'WLF',
  WSM: 'WSM',
  YEM: 'YEM',
  ZAF: 'ZAF',
  ZMB: 'ZMB',
  ZWE: 'ZWE',
} as const;
export type Iso3Countries = (typeof Iso3Countries)[keyof typeof Iso3Countries];

export const Locale = {
  DE: 'DE',
  EN: 'EN',
} as const;
export type Locale = (typeof Locale)[keyof typeof Locale];

export const NotificationMood = {
  ERROR: 'ERROR',
  INFO: 'INFO',
  SUCCESS: 'SUCCESS',
  SUCCESSV2: 'SUCCESSV2',
  WARNING: 'WARNING',
} as const;
export type NotificationMood = (typeof NotificationMood)[keyof typeof NotificationMood];

export const Platform = {
  ANDROID: 'android',
  IOS: 'ios',
} as const;
export type Platform = (typeof Platform)[keyof typeof Platform];

export const PortfolioBinning = {
  PORTFOLIO_BINNING_DAILY: 'PORTFOLIO_BINNING_DAILY',
  PORTFOLIO_BINNING_HOURLY: 'PORTFOLIO_BINNING_HOURLY',
  PORTFOLIO_BINNING_WEEKLY: 'PORTFOLIO_BINNING_WEEKLY',
} as const;
export type PortfolioBinning = (typeof PortfolioBinning)[keyof typeof PortfolioBinning];

export const PortfolioBtcPierStatus = {
  PORTFOLIO_BTC_PIER_STATUS_NO_WALLET: 'PORTFOLIO_BTC_PIER_STATUS_NO_WALLET',
  PORTFOLIO_BTC_PIER_STATUS_WALLET_CREATED: 'PORTFOLIO_BTC_PIER_STATUS_WALLET_CREATED',
} as const;
export type PortfolioBtcPierStatus = (typeof PortfolioBtcPierStatus)[keyof typeof PortfolioBtcPierStatus];

export const PortfolioBtcStatus = {
  PORTFOLIO_BTC_STATUS_NO_WALLET: 'PORTFOLIO_BTC_STATUS_NO_WALLET',
  PORTFOLIO_BTC_STATUS_WALLET_CREATED: 'PORTFOLIO_BTC_STATUS_WALLET_CREATED',
} as const;
export type PortfolioBtcStatus = (typeof PortfolioBtcStatus)[keyof typeof PortfolioBtcStatus];

export const PortfolioCustodyBtcStatus = {
  PORTFOLIO_CUSTODY_BTC_STATUS_NO_WALLET: 'PORTFOLIO_CUSTODY_BTC_STATUS_NO_WALLET',
  PORTFOLIO_CUSTODY_BTC_STATUS_WALLET_CREATED: 'PORTFOLIO_CUSTODY_BTC_STATUS_WALLET_CREATED',
} as const;
export type PortfolioCustodyBtcStatus = (typeof PortfolioCustodyBtcStatus)[keyof typeof PortfolioCustodyBtcStatus];

export const PortfolioCustodyEthStatus = {
  PORTFOLIO_CUSTODY_ETH_STATUS_NO_WALLET: 'PORTFOLIO_CUSTODY_ETH_STATUS_NO_WALLET',
  PORTFOLIO_CUSTODY_ETH_STATUS_WALLET_CREATED: 'PORTFOLIO_CUSTODY_ETH_STATUS_WALLET_CREATED',
} as const;
export type PortfolioCustodyEthStatus = (typeof PortfolioCustodyEthStatus)[keyof typeof PortfolioCustodyEthStatus];

export const PortfolioCustodyUsdcStatus = {
  PORTFOLIO_CUSTODY_USDC_STATUS_NO_WALLET: 'PORTFOLIO_CUSTODY_USDC_STATUS_NO_WALLET',
  PORTFOLIO_CUSTODY_USDC_STATUS_WALLET_CREATED: 'PORTFOLIO_CUSTODY_USDC_STATUS_WALLET_CREATED',
} as const;
export type PortfolioCustodyUsdcStatus = (typeof PortfolioCustodyUsdcStatus)[keyof typeof PortfolioCustodyUsdcStatus];

export const PortfolioEthPierStatus = {
  PORTFOLIO_ETH_PIER_STATUS_NO_WALLET: 'PORTFOLIO_ETH_PIER_STATUS_NO_WALLET',
  PORTFOLIO_ETH_PIER_STATUS_WALLET_CREATED: 'PORTFOLIO_ETH_PIER_STATUS_WALLET_CREATED',
} as const;
export type PortfolioEthPierStatus = (typeof PortfolioEthPierStatus)[keyof typeof PortfolioEthPierStatus];

export const PortfolioEthStatus = {
  PORTFOLIO_ETH_STATUS_NO_WALLET: 'PORTFOLIO_ETH_STATUS_NO_WALLET',
  PORTFOLIO_ETH_STATUS_WALLET_CREATED: 'PORTFOLIO_ETH_STATUS_WALLET_CREATED',
} as const;
export type PortfolioEthStatus = (typeof PortfolioEthStatus)[keyof typeof PortfolioEthStatus];

export const PriceAlertStatus = {
  DISABLED: 'disabled',
  ENABLED: 'enabled',
} as const;
export type PriceAlertStatus = (typeof PriceAlertStatus)[keyof typeof PriceAlertStatus];

export const PriceAlertType = {
  ABSOLUTE: 'absolute',
  RELATIVE: 'relative',
} as const;
export type PriceAlertType = (typeof PriceAlertType)[keyof typeof PriceAlertType];

export const Reoccurrence = {
  ANNUALLY: 'ANNUALLY',
  EVERY_SIX_MONTHS: 'EVERY_SIX_MONTHS',
  MONTHLY: 'MONTHLY',
  QUARTERLY: 'QUARTERLY',
  WEEKLY: 'WEEKLY',
} as const;
export type Reoccurrence = (typeof Reoccurrence)[keyof typeof Reoccurrence];

export const SavingsPlanCurrency = {
  BTC: 'BTC',
  ETH: 'ETH',
} as const;
export type SavingsPlanCurrency = (typeof SavingsPlanCurrency)[keyof typeof SavingsPlanCurrency];

export const SavingsPlansInterval = {
  BI_WEEKLY: 'bi_weekly',
  DAILY: 'daily',
  MONTHLY: 'monthly',
  WEEKLY: 'weekly',
} as const;
export type SavingsPlansInterval = (typeof SavingsPlansInterval)[keyof typeof SavingsPlansInterval];

export const StrigaAccountPurpose = {
  CARD_INSIDE_EEA: 'CARD_INSIDE_EEA',
  CARD_OUTSIDE_EEA: 'CARD_OUTSIDE_EEA',
  CRYPTO_PAYMENTS: 'CRYPTO_PAYMENTS',
  FIAT_PAYMENTS: 'FIAT_PAYMENTS',
  OTHER: 'OTHER',
} as const;
export type StrigaAccountPurpose = (typeof StrigaAccountPurpose)[keyof typeof StrigaAccountPurpose];

export const StrigaIndustries = {
  ACCOUNTING: 'ACCOUNTING',
  ART_ENTERTAINMENT: 'ART_ENTERTAINMENT',
  AUDIT: 'AUDIT',
  AUTO_AVIATION: 'AUTO_AVIATION',
  BANKING_LENDING: 'BANKING_LENDING',
  BUSINESS_CONSULTANCY_LEGAL: 'BUSINESS_CONSULTANCY_LEGAL',
  CONSTRUCTION_REPAIR: 'CONSTRUCTION_REPAIR',
  EDUCATION_PROFESSIONAL_SERVICES: 'EDUCATION_PROFESSIONAL_SERVICES',
  FINANCE: 'FINANCE',
  FREELANCER: 'FREELANCER',
  GAMING_GAMBLING: 'GAMING_GAMBLING',
  INFORMATIONAL_TECHNOLOGIES: 'INFORMATIONAL_TECHNOLOGIES',
  INSURANCE_SECURITY: 'INSURANCE_SECURITY',
  MANUFACTURING: 'MANUFACTURING',
  MEDICAL_SERVICES: 'MEDICAL_SERVICES',
  NON_GOVERNMENTAL_ORGANIZATION: 'NON_GOVERNMENTAL_ORGANIZATION',
  OTHER: 'OTHER',
  PRECIOUS_GOODS_JEWELRY: 'PRECIOUS_GOODS_JEWELRY',
  PR_MARKETING: 'PR_MARKETING',
  PUBLIC_SECTOR_ADMINISTRATION: 'PUBLIC_SECTOR_ADMINISTRATION',
  RETAIL_WHOLESALE: 'RETAIL_WHOLESALE',
  RETIRED: 'RETIRED',
  STUDENT: 'STUDENT',
  TOBACCO_ALCOHOL: 'TOBACCO_ALCOHOL',
  TRAVEL_TOURISM: 'TRAVEL_TOURISM',
  UNEMPLOYED: 'UNEMPLOYED',
} as const;
export type StrigaIndustries = (typeof StrigaIndustries)[keyof typeof StrigaIndustries];

export const StrigaSourceOfIncome = {
  CIVIL_CONTRACT: 'CIVIL_CONTRACT',
  DIVIDENDS: 'DIVIDENDS',
  FAMILY_SAVINGS: 'FAMILY_SAVINGS',
  FUNDS_FROM_OTHER_AUXILIARY_SOURCES: 'FUNDS_FROM_OTHER_AUXILIARY_SOURCES',
  INHERITANCE: 'INHERITANCE',
  LABOUR_CONTRACT: 'LABOUR_CONTRACT',
  LOAN_FROM_FINANCIAL_INSTITUTIONS_CREDIT_UNIONS: 'LOAN_FROM_FINANCIAL_INSTITUTIONS_CREDIT_UNIONS',
  LOAN_FROM_THIRD_PARTIES: 'LOAN_FROM_THIRD_PARTIES',
  ORDINARY_BUSINESS_ACTIVITY: 'ORDINARY_BUSINESS_ACTIVITY',
  OTHER: 'OTHER',
  PERSONAL_SAVINGS: 'PERSONAL_SAVINGS',
  RENT: 'RENT',
  SALE_OF_COMPANY_SHARES_BUSINESS: 'SALE_OF_COMPANY_SHARES_BUSINESS',
  SALE_OF_MOVABLE_ASSETS: 'SALE_OF_MOVABLE_ASSETS',
  SALE_OF_REAL_ESTATE: 'SALE_OF_REAL_ESTATE',
} as const;
export type StrigaSourceOfIncome = (typeof StrigaSourceOfIncome)[keyof typeof StrigaSourceOfIncome];

export const TermsAndConditionsProductNameType = {
  DIGITAL_BANKING: 'DIGITAL_BANKING',
} as const;
export type TermsAndConditionsProductNameType = (typeof TermsAndConditionsProductNameType)[keyof typeof TermsAndConditionsProductNameType];

export const TransactionAreas = {
  CRYPTO_TRANSACTION: 'CRYPTO_TRANSACTION',
  STRIGA_CARD_TRANSACTION: 'STRIGA_CARD_TRANSACTION',
  STRIGA_CRYPTO_TRANSACTION: 'STRIGA_CRYPTO_TRANSACTION',
  STRIGA_FEE_TRANSACTION: 'STRIGA_FEE_TRANSACTION',
  STRIGA_FIAT_TRANSACTION: 'STRIGA_FIAT_TRANSACTION',
  STRIGA_SWAP_TRANSACTION: 'STRIGA_SWAP_TRANSACTION',
} as const;
export type TransactionAreas = (typeof TransactionAreas)[keyof typeof TransactionAreas];

export const TransactionType = {
  AUTOBUY_TRADE: 'AUTOBUY_TRADE',
} as const;
export type TransactionType = (typeof TransactionType)[keyof typeof TransactionType];

export const TriggerType = {
  ABOVE: 'above',
  ANY: 'any',
  BELOW: 'below',
} as const;
export type TriggerType = (typeof TriggerType)[keyof typeof TriggerType];

export const WalletTypes = {
  CUSTODY: 'CUSTODY',
  INTEREST: 'INTEREST',
  VAULT: 'VAULT',
} as const;
export type WalletTypes = (typeof WalletTypes)[keyof typeof WalletTypes];
