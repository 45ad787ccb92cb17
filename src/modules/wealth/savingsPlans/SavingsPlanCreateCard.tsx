export const SavingsPlanCreateCard = () => null;
