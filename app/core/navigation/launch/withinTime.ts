/** Ends with the work or with the time, whichever is first. The work itself goes on. */
export function withinTime(limit: number, work: Promise<unknown>) {
  return new Promise<void>(resolve => {
    const timer = setTimeout(resolve, limit);
    void work.finally(() => {
      clearTimeout(timer);
      resolve();
    });
  });
}

/** How long the user waits for the workspaces and the profile before the app goes on without them. */
export const LOAD_TIME_LIMIT = 8000;
