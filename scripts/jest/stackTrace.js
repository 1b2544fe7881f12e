// In place of stacktrace-js, by which jest-expo finds a library's mocks: that one takes the parentheses out of a path, and
// a second download of the project lies in a folder "… (1)".
exports.getSync = () =>
  [...new Error().stack.matchAll(/(?:\(|at )((?:\/|\w:\\).*):\d+:\d+\)?$/gm)].map(([, fileName]) => ({ fileName }));
