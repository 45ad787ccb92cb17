/** The system's share sheet. */
export type Share = { shareText: (text: string) => Promise<void> };
