import type { ConfigContext, ExpoConfig } from 'expo/config';
import linkPaths from './packages/constants/linkPaths.json';

// The same settings as in packages/constants/environment.ts, which can't be loaded here.
const webDomain =
  process.env.EXPO_PUBLIC_ENVIRONMENT === 'staging'
    ? (process.env.EXPO_PUBLIC_STAGING_CLIENT_DOMAIN ?? 'https://app.staging.corvane.example')
    : (process.env.EXPO_PUBLIC_CLIENT_DOMAIN ?? 'https://app.corvane.example');

/** What depends on the build's environment: the web addresses that the phone hands to the app. The rest is in app.json. */
export default function withWebLinks({ config }: ConfigContext): Partial<ExpoConfig> {
  const { host } = new URL(webDomain);
  const paths = linkPaths.flatMap((path) => [{ path: `/${path}` }, { pathPrefix: `/${path}/` }]);
  return {
    ...config,
    ios: { ...config.ios, associatedDomains: [`applinks:${host}`] },
    android: {
      ...config.android,
      intentFilters: [
        {
          action: 'VIEW',
          autoVerify: true,
          category: ['BROWSABLE', 'DEFAULT'],
          data: paths.map((path) => ({ scheme: 'https', host, ...path })),
        },
      ],
    },
  };
}
