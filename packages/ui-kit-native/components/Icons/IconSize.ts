export const IconSize = { XS: 'XS', XXS: 'XXS', S: 'S', M: 'M', L: 'L', XL: 'XL' } as const;
export type IconSize = keyof typeof IconSize;
