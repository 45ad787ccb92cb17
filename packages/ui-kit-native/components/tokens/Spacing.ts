export const Spacing = { unit: 8, tiny: 8, small: 16, base: 24, large: 48, xLarge: 64 };
export const Alphas = { backgroundImage: 0.75 };
export const Transitions = {
  duration: { quick: 150, normal: 300 },
  easing: { swiftOut: 'cubic-bezier(.62,.28,.23,.99)' },
};
