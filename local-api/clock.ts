/** The service's own time, which tests can stop and move. */
let offset = 0;
let stoppedAt: number | undefined;

export const clock = {
  now: () => stoppedAt ?? Date.now() + offset,
  iso: () => new Date(clock.now()).toISOString(),
  stopAt: (time: number) => {
    stoppedAt = time;
  },
  advance: (milliseconds: number) => {
    if (stoppedAt !== undefined) stoppedAt += milliseconds;
    else offset += milliseconds;
  },
  run: () => {
    stoppedAt = undefined;
    offset = 0;
  },
};
