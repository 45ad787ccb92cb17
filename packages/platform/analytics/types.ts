export type EventProperties = Record<string, unknown>;

/** One analytics service. Calls may fail; the telemetry service catches that. */
export type AnalyticsService = {
  track: (name: string, properties?: EventProperties) => Promise<void>;
  screen: (name: string, properties?: EventProperties) => Promise<void>;
  identify: (userId: string, traits?: EventProperties) => Promise<void>;
  reset: () => Promise<void>;
};

export type Analytics = {
  /** Product analytics; does nothing with an empty token. */
  product: (token: string) => AnalyticsService & {
    distinctId: () => Promise<string>;
    registerPushToken: (token: string) => Promise<void>;
  };
  app: AnalyticsService;
};
