const targets = { 'send-crypto': { screen: 'WealthDashboard' } } as const;

/** Where an article's link leads in the app; nothing for a link that the app doesn't offer there. */
export function readDeeplinkConfig(link?: string | null) {
  if (!link?.includes('corvane://')) return undefined;
  return Object.entries(targets).find(([key]) => link.includes(key))?.[1];
}
