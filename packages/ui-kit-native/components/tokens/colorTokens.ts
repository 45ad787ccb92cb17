/** The raw colours of the current design; a family's steps run from 25, the lightest, to 100, the full colour. */
export const colorTokens = {
  primary: {
    offBlack: { 25: '#C3C2BF', 50: '#8D8D8B', 75: '#585857', 100: '#232323' },
    forest: { 25: '#B1D9AB', 50: '#5DAF5A', 75: '#295F01', 100: '#2A3D27' },
    mandarin: { 25: '#FEE4DC', 50: '#FEC9B8', 75: '#FDAD95', 100: '#FC9271' },
    offGrey: { 50: '#EBEAE6', 75: '#DEDCD9', 100: '#D0CFCC' },
    offWhite: { 100: '#F8F7F3' },
  },
  secondary: { mint: '#E8F9CF', seagrass: '#96A696' },
  tertiary: {
    black: { pure: '#000000' },
    grey: { cold: '#6D6D86', light: '#F0F0F0' },
    white: { pure: '#FFFFFF' },
  },
  semantic: { error: '#FF2500', success: '#1CC18C', warning: '#FFB464', link: '#FFB464' },
} as const;
