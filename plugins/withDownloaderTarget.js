// A second entry in Android's share sheet, which leads to the media downloader instead of the composer.
const { AndroidConfig, withAndroidManifest, withMainActivity } = require('expo/config-plugins');
const { downloaderMark } = require('../app/device/shareTargets.json');

const aliasName = '.ShareDownloader';
const named = name => ({ $: { 'android:name': name } });

const withAlias = (config, label) =>
  withAndroidManifest(config, mod => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    const activity = AndroidConfig.Manifest.getMainActivityOrThrow(mod.modResults);
    const others = (application['activity-alias'] ?? []).filter(alias => alias.$['android:name'] !== aliasName);
    application['activity-alias'] = [
      ...others,
      {
        $: {
          'android:name': aliasName,
          'android:targetActivity': activity.$['android:name'],
          'android:label': label,
          'android:exported': 'true',
        },
        'intent-filter': [
          {
            action: [named('android.intent.action.SEND')],
            category: [named('android.intent.category.DEFAULT')],
            data: [{ $: { 'android:mimeType': 'text/plain' } }],
          },
        ],
      },
    ];
    return mod;
  });

// expo-sharing hands JavaScript a share's text, but not the component that received it: so the text carries the news.
const methods = `
  override fun onNewIntent(intent: android.content.Intent) {
    markDownloaderShare(intent)
    super.onNewIntent(intent)
  }

  private fun markDownloaderShare(intent: android.content.Intent) {
    if (intent.component?.className?.endsWith("Downloader") != true) return
    val text = intent.getCharSequenceExtra(android.content.Intent.EXTRA_TEXT)?.toString() ?: return
    val mark = ${JSON.stringify(downloaderMark)}
    intent.putExtra(android.content.Intent.EXTRA_TEXT, mark + text.removePrefix(mark))
  }
`;

const withMarkedShares = config =>
  withMainActivity(config, mod => {
    const source = mod.modResults.contents;
    if (source.includes('markDownloaderShare')) return mod;
    if (!source.includes('super.onCreate(') || source.includes('fun onNewIntent')) {
      throw new Error('MainActivity has changed: adapt plugins/withDownloaderTarget.js.');
    }
    mod.modResults.contents = source
      .replace('super.onCreate(', 'markDownloaderShare(intent)\n    super.onCreate(')
      .replace(/}\s*$/, `${methods}}\n`);
    return mod;
  });

module.exports = (config, { label }) => withMarkedShares(withAlias(config, label));
