// Jest gives a worker half a second to end, and then warns of a leak. But one that has loaded React Native a few times
// holds up to a gigabyte, and needs longer than that just to free it, even if nothing leaks. Jest 29 has no setting for
// the limit. A test that leaves an interval or a socket open still draws the warning.
const { Worker } = require('jest-worker');

const TIME_TO_END = 20_000;

module.exports = () => {
  const { end } = Worker.prototype;
  Worker.prototype.end = function () {
    // `end` sets its timers before its first `await`, so the replacement is needed only during the call.
    const { setTimeout } = globalThis;
    globalThis.setTimeout = forceExit => setTimeout(forceExit, TIME_TO_END);
    try {
      return end.call(this);
    } finally {
      globalThis.setTimeout = setTimeout;
    }
  };
};
