const files = require('./plugins/firebaseFiles');

// Firebase's native part is left out of a build that has no Firebase project.
const platforms = { ...(files.android ? {} : { android: null }), ...(files.ios ? {} : { ios: null }) };

module.exports = {
  dependencies: {
    '@react-native-firebase/app': { platforms },
    '@react-native-firebase/messaging': { platforms },
  },
};
