/**
 * Moves the clock of the process or page that runs this, and gives the function that moves it back. Playwright's own
 * clock would also take over the timers, and swallow what they throw.
 */
export function shiftDate(shift: number) {
  const RealDate = Date;
  const realNow = Date.now;
  Date.now = () => realNow() + shift;
  globalThis.Date = new Proxy(Date, {
    construct: (real, values, target) => Reflect.construct(real, values.length > 0 ? values : [Date.now()], target),
  });
  return () => {
    RealDate.now = realNow;
    globalThis.Date = RealDate;
  };
}
