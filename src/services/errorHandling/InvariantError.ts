/** A broken assumption of the app's own: the user sees a general text in place of its message. */
export class InvariantError extends Error {
  name = 'InvariantError';
}
