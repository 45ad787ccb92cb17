/** The brand's mark: a ring with a stem, 52 wide and 58 high. */
export const logomark = 'M0 0L12.4 8V32A13.6 13.6 0 1 0 16.1 22.7V8A26 26 0 1 1 0 32z';
