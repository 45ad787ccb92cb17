export const SavingsPlanInfoCard = (_props: { currency: string; savingsPlan?: object }) => null;
