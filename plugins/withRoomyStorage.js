// Android's local storage takes 6 MB unless told otherwise, and refuses whatever goes beyond. The saved accounts of a
// large workspace alone may fill that.
const { withGradleProperties } = require('expo/config-plugins');

const size = { type: 'property', key: 'AsyncStorage_db_size_in_MB', value: '50' };

module.exports = config =>
  withGradleProperties(config, mod => {
    mod.modResults = [...mod.modResults.filter(({ key }) => key !== size.key), size];
    return mod;
  });
