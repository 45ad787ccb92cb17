import type { Countries } from './countries';

type TaxNumber = {
  name: string;
  keyboardTypeWeb?: string;
  keyboardTypeNative?: string;
  description?: string;
  error?: string;
  validation?: RegExp;
};

/** The countries whose residents can have an account, each with its tax identification number. */
export const eligibleCountriesList = {
  AT: { tin: { name: 'Steuernummer' } },
  BE: { tin: { name: 'Rijksregisternummer / Numéro national' } },
  BG: { tin: { name: 'EGN' } },
  HR: { tin: { name: 'OIB' } },
  CY: { tin: { name: 'Tax Identification Code' } },
  CZ: { tin: { name: 'Rodné číslo' } },
  DK: { tin: { name: 'CPR-nummer' } },
  EE: { tin: { name: 'Isikukood' } },
  FI: { tin: { name: 'Henkilötunnus' } },
  FR: { tin: { name: 'Numéro fiscal' } },
  DE: {
    tin: {
      name: 'Steueridentifikationsnummer',
      keyboardTypeWeb: 'numeric',
      keyboardTypeNative: 'number-pad',
      description: 'The 11 digits stand on your income tax assessment.',
      error: 'The tax identification number has 11 digits.',
      validation: /^\d{11}$/,
    },
  },
  GR: { tin: { name: 'AFM' } },
  HU: { tin: { name: 'Adóazonosító jel' } },
  IS: { tin: { name: 'Kennitala' } },
  IE: { tin: { name: 'PPS Number' } },
  IT: { tin: { name: 'Codice fiscale' } },
  LV: { tin: { name: 'Personas kods' } },
  LI: { tin: { name: 'PEID-Nummer' } },
  LT: { tin: { name: 'Asmens kodas' } },
  LU: { tin: { name: "Numéro d'identification national" } },
  MT: { tin: { name: 'Tax Identification Number' } },
  NL: { tin: { name: 'Burgerservicenummer' } },
  NO: { tin: { name: 'Fødselsnummer' } },
  PL: { tin: { name: 'PESEL' } },
  PT: { tin: { name: 'NIF' } },
  RO: { tin: { name: 'CNP' } },
  SK: { tin: { name: 'Rodné číslo' } },
  SI: { tin: { name: 'Davčna številka' } },
  ES: { tin: { name: 'NIF' } },
  SE: { tin: { name: 'Personnummer' } },
  GB: { tin: { name: 'Unique Taxpayer Reference' } },
  CH: { tin: { name: 'AHV-Nummer' } },
} satisfies Partial<Record<Countries, { tin: TaxNumber }>>;

export const eligibleCountries = Object.keys(eligibleCountriesList) as (keyof typeof eligibleCountriesList)[];
