/** Ends with the work's result, or with nothing when the time is up first. The work itself goes on. */
export function withinTime<Value>(limit: number, work: Promise<Value>) {
  return new Promise<Value | undefined>((resolve, reject) => {
    const timer = setTimeout(() => resolve(undefined), limit);
    void work.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
