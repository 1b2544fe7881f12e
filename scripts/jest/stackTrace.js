// Replaces stacktrace-js, with which jest-expo finds a library's mocks. That one drops the parentheses from a path, but
// a second download of the project lies in a folder such as "project (1)".
exports.getSync = () =>
  [...new Error().stack.matchAll(/(?:\(|at )((?:\/|\w:\\).*):\d+:\d+\)?$/gm)].map(([, fileName]) => ({ fileName }));
