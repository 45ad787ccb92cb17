// What the mascot's head, a French bulldog, is made of, on a canvas of 192 by 192; its middle lies at x 95.5.

/** Ears, crown, jowls and chin. */
export const face =
  'M95.5 64C88 64 81 65 75.5 67C72 58 65 49 58.5 44C55 41.5 51 43 49.5 47C46 54 44 61 44 69C44 81 48 92 53 100C50.5 107 51 119 57.5 127C63 134 71 138.5 79.5 138C82 145 88 148 95.5 148C103 148 109 145 111.5 138C120 138.5 128 134 133.5 127C140 119 140.5 107 138 100C143 92 147 81 147 69C147 61 145 54 141.5 47C140 43 136 41.5 132.5 44C126 49 119 58 115.5 67C110 65 103 64 95.5 64z';
/** On the left side; the right one is its mirror image. */
export const innerEar = 'M57 51.5C53 59 51 69 52.5 79C55.5 74 62.5 70.5 70.5 69C68 62 62.5 55.5 57 51.5z';
/** On the left side; the right one is its mirror image. */
export const openEye = 'M72 90a8 8 0 1 0 0 16c5 0 7.5.3 7.8-.6c.5-1.6.2-4 .2-7.4a8 8 0 0 0-8-8z';
export const nose = 'M91 108h9c4 0 5 2.5 3 5l-4 4c-2 2-5 2-7 0l-4-4c-2-2.5-1-5 3-5z';
export const noseBridge = 'M86.5 106C89 102.2 102 102.2 104.5 106';
export const muzzle =
  'M64 121C66 129 71 132 77 132C85 132 92 129 95.5 124C99 129 106 132 114 132C120 132 125 129 127 121';
export const tongue = 'M85 130V134a10.5 9.5 0 0 0 21 0V130L95.5 124z';
export const tongueLines = 'M95.5 116V136M85 130.5V134a10.5 9.5 0 0 0 21 0V130.5';
/** Places that side by side make the whole: the left side as it is drawn, and mirrored. */
export const mirrored = 'matrix(-1 0 0 1 191 0)';
