/** Milliseconds by which the server's clock is ahead of the phone's, which can be set to anything. */
let ahead = 0;

/** Every answer tells the server's time, cut to the second. Without it the phone's counts. */
export const readServerTime = ({ headers }: Pick<Response, 'headers'>) => {
  const time = Date.parse(headers.get('date') ?? '');
  if (!Number.isNaN(time)) ahead = time - Date.now();
};

/** Now by the server's clock: expiry and "younger than" go by it. */
export const serverNow = () => Date.now() + ahead;
