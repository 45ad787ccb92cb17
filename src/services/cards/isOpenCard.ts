type Card = { status?: string | null };

/** The app doesn't show closed cards. */
export const isOpenCard = ({ status }: Card) => status !== 'CLOSED';
