// The Firebase project's two files are not in git. Without them the app builds and runs, but gets no push messages.
const fs = require('node:fs');
const path = require('node:path');

const ifPresent = file => (fs.existsSync(path.join(__dirname, '..', file)) ? file : undefined);

module.exports = {
  android: ifPresent('./firebase/google-services.json'),
  ios: ifPresent('./firebase/GoogleService-Info.plist'),
};
