// The named customers. Everyone's password is Corvane-demo-1, every SMS code 123456.

export const SMS_CODE = '123456';

export const seedCustomers = {
  /** Everything that the app can show. */
  demo: {
    email: 'demo@corvane.example',
    firstName: 'Mara',
    lastName: 'Lindner',
    createdAt: '2024-03-14T09:20:00.000Z',
  },
  /** Just signed up, owns nothing. */
  new: { email: 'new@corvane.example', firstName: 'Jonas', lastName: 'Weber' },
  /** The banking partner still checks the account. */
  review: { email: 'review@corvane.example', firstName: 'Aylin', lastName: 'Kaya' },
  /** Holds the Bitcoin and the Ethereum vault. */
  vaults: { email: 'vaults@corvane.example', firstName: 'Theo', lastName: 'Sommer' },
  /** Ten thousand transactions. */
  many: { email: 'many@corvane.example', firstName: 'Greta', lastName: 'Hoffmann' },
  /** Signs in with a second step by SMS. */
  twofactor: { email: 'twofactor@corvane.example', firstName: 'Nils', lastName: 'Brandt', twoFactorEnabled: true },
  /** Hasn't confirmed the e-mail address yet. */
  unverified: { email: 'unverified@corvane.example', firstName: 'Lena', lastName: 'Vogt', isVerified: false },
};

export type CustomerName = keyof typeof seedCustomers;
