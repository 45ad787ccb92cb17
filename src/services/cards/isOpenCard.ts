type Card = { status?: string | null };

/** A closed card counts as none. */
export const isOpenCard = ({ status }: Card) => status !== 'CLOSED';
