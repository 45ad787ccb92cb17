import { getSplitIoId, sendUnAuthSplitIoEvent, type SplitIoEventNames } from '@/services/featureFlags/splitIo';

/** Tells the experiments about a step before the log-in. */
export async function sendSignedOutEvent(eventName: keyof typeof SplitIoEventNames) {
  const splitIoId = await getSplitIoId();
  if (splitIoId) await sendUnAuthSplitIoEvent(splitIoId, eventName);
}
