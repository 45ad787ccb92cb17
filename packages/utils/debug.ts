import { buildEnvironmentName } from '@corvane/constants/environment';

/** The development log. A phone's build writes nothing. */
export const debug = (...values: unknown[]) => {
  if (buildEnvironmentName === 'development') console.log(...values);
};
