import { envText } from '@corvane/constants/environment';
import { deviceInfo } from '@corvane/platform/deviceInfo';
import { errorReporting } from '@corvane/platform/errorReporting';

const dsn = envText('REACT_APP_NODE_SENTRY_DSN');
if (dsn) {
  const { appId, appVersion, buildNumber } = deviceInfo;
  errorReporting.start({
    dsn,
    environment: envText('REACT_APP_NODE_SENTRY_ENV'),
    release: `${appId}@${appVersion}+${buildNumber}`,
    dist: buildNumber,
    tracesSampleRate: 0.2,
  });
}
