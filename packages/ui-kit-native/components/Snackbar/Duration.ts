/** How long a message stays, in milliseconds. */
export const Duration = { long: 3500, longer: 6000 };
