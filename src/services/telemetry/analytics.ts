import { analytics } from '@corvane/platform/analytics';
import type { AnalyticsService, EventProperties } from '@corvane/platform/analytics/types';
import { envText } from '@corvane/constants/environment';
import { errorReporting } from '@corvane/platform/errorReporting';

const product = analytics.product(envText('MIXPANEL_TOKEN'));

/** Each service on its own: a failure of one is reported and stops neither the other nor the caller. */
const toBothServices = (call: (service: AnalyticsService) => Promise<void>) => {
  for (const service of [product, analytics.app]) {
    Promise.resolve()
      .then(() => call(service))
      .catch((error) => errorReporting.captureException(error));
  }
};

export async function track<PassThrough = undefined>(
  name: string,
  properties?: EventProperties,
  passThrough?: PassThrough,
) {
  toBothServices((service) => service.track(name, properties));
  return passThrough;
}

export function identify(userId: string | undefined, traits?: EventProperties) {
  if (userId) toBothServices((service) => service.identify(userId, traits));
}

export const resetAnalytics = () => toBothServices((service) => service.reset());
