// Android draws the caret, its handles and a selected text in the accent of its own theme, which is a green by default.
const { AndroidConfig, withAndroidColors, withAndroidColorsNight, withAndroidStyles } = require('expo/config-plugins');

const { Colors, Styles } = AndroidConfig;
const name = 'accent';

const colored = (withColors, value) => config =>
  withColors(config, mod => {
    mod.modResults = Colors.assignColorValue(mod.modResults, { name, value });
    return mod;
  });

const withStyle = config =>
  withAndroidStyles(config, mod => {
    const style = { parent: Styles.getAppThemeGroup(), name: 'colorAccent', value: `@color/${name}`, add: true };
    mod.modResults = Styles.assignStylesValue(mod.modResults, style);
    return mod;
  });

module.exports = (config, { light, dark }) =>
  withStyle(colored(withAndroidColorsNight, dark)(colored(withAndroidColors, light)(config)));
