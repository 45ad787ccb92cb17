/** Fails when the work takes longer: a phone can wait for a dead connection for minutes. */
export async function withinSeconds<Result>(seconds: number, work: Promise<Result>) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const tooLate = new Promise<never>((_resolve, reject) => {
    timer = setTimeout(() => reject(new Error(`No answer within ${seconds} s.`)), seconds * 1000);
  });
  return Promise.race([work, tooLate]).finally(() => clearTimeout(timer));
}
