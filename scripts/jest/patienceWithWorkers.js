// Jest gives a worker half a second to end, and then warns of a leak. But one that has loaded React Native a few times
// holds up to a gigabyte, and with nothing left to wait for needs longer than that just to hand it back.
// Jest 29 has no setting for the limit. A test that leaves an interval or a socket open still draws the warning.
const { Worker } = require('jest-worker');

const TIME_TO_END = 20_000;

module.exports = () => {
  const { end } = Worker.prototype;
  Worker.prototype.end = function () {
    // It sets its timers before it first waits.
    const { setTimeout } = globalThis;
    globalThis.setTimeout = forceExit => setTimeout(forceExit, TIME_TO_END);
    try {
      return end.call(this);
    } finally {
      globalThis.setTimeout = setTimeout;
    }
  };
};
