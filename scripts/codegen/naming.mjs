/** "initiateUSDCWithdrawal" -> "InitiateUsdcWithdrawal": the stem of an operation's document, types and hooks. */
export const baseName = (name) =>
  name
    .replace(/([a-z0-9])([A-Z])/g, '$1 $2')
    .replace(/([A-Z])([A-Z][a-z])/g, '$1 $2')
    .split(' ')
    .map((word) => word[0].toUpperCase() + word.slice(1).toLowerCase())
    .join('');

export const capital = (text) => text[0].toUpperCase() + text.slice(1);
