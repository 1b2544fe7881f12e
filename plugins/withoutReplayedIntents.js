// When Android reopens an app that it has ended, the app gets the intent of its earlier start again. The libraries
// would take that for a new one, and an old share or tapped push message would open again.
const { withMainActivity } = require('expo/config-plugins');

const guard = `val isFromRecents = (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (isFromRecents || savedInstanceState != null) {
      setIntent(android.content.Intent(android.content.Intent.ACTION_MAIN).setComponent(componentName))
    }
    `;

module.exports = config =>
  withMainActivity(config, mod => {
    const source = mod.modResults.contents;
    if (source.includes('isFromRecents')) return mod;
    if (!source.includes('super.onCreate(') || !source.includes('onCreate(savedInstanceState')) {
      throw new Error('MainActivity has changed: adapt plugins/withoutReplayedIntents.js.');
    }
    mod.modResults.contents = source.replace('super.onCreate(', `${guard}super.onCreate(`);
    return mod;
  });
