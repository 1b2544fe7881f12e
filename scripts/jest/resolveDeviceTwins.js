// The logic tests run in plain Node, where no native library loads: device/testing/x.ts stands in for device/x.ts.
const fs = require('node:fs');
const path = require('node:path');

const device = path.resolve(__dirname, '../../app/device');

module.exports = (request, options) => {
  const file = options.defaultResolver(request, options);
  if (path.dirname(file) !== device) return file;
  const twin = path.join(device, 'testing', path.basename(file));
  return fs.existsSync(twin) ? twin : file;
};
