// The names under which `useAppFonts` loads the faces; each face has a file of its own, so none needs a weight.

export const SourceSerif = {
  regular: 'SourceSerif-Regular',
  semiBold: 'SourceSerif-SemiBold',
  bold: 'SourceSerif-Bold',
  italic: 'SourceSerif-Italic',
  semiBoldItalic: 'SourceSerif-SemiBoldItalic',
};

export const Inter = {
  regular: 'Inter-Regular',
  medium: 'Inter-Medium',
  semiBold: 'Inter-SemiBold',
  bold: 'Inter-Bold',
  black: 'Inter-Black',
};

/** The sans of body texts, buttons and lists. */
export const RuzoruvIviv = Inter;

export type FontWeight = keyof typeof RuzoruvIviv;

/**
 * How much larger a text may become for those who set their phone's text larger: running text doubles, headings grow by
 * half, and what is large already still fits. The boxes around texts don't grow with them.
 */
export const maxGrowth = (fontSize = 14) => Math.min(2, Math.max(1, 44 / fontSize));

/** iOS finds a face of its own by its name alone; any other weight would be drawn artificially. */
export const getIOSFontWeight = (_weight: FontWeight) => 'normal' as const;
