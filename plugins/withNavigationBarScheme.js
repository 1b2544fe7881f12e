// React Native sets the colours of Android's navigation bar only when the app starts, by the system's scheme. So the
// bar misses the evening's change to dark, and the user's own choice of appearance. Both call the method below.
const { withMainActivity } = require('expo/config-plugins');

const method = `
  override fun onConfigurationChanged(newConfig: android.content.res.Configuration) {
    super.onConfigurationChanged(newConfig)
    // Before Android 10 the bar has a colour of its own, which its buttons must fit.
    if (Build.VERSION.SDK_INT < Build.VERSION_CODES.Q) return
    // Not newConfig's: that is the system's, and the user may have chosen another.
    val night = resources.configuration.uiMode and android.content.res.Configuration.UI_MODE_NIGHT_MASK
    androidx.core.view.WindowCompat.getInsetsController(window, window.decorView).isAppearanceLightNavigationBars =
      night != android.content.res.Configuration.UI_MODE_NIGHT_YES
  }
`;

module.exports = config =>
  withMainActivity(config, mod => {
    const source = mod.modResults.contents;
    if (source.includes('isAppearanceLightNavigationBars')) return mod;
    if (!source.includes('import android.os.Build\n') || source.includes('fun onConfigurationChanged')) {
      throw new Error('MainActivity has changed: adapt plugins/withNavigationBarScheme.js.');
    }
    mod.modResults.contents = source.replace(/}\s*$/, `${method}}\n`);
    return mod;
  });
