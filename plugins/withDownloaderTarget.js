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

// expo-sharing gives JavaScript the shared text, but not the component that received it: a mark in the text tells that.
// It also drops a text with styles, and doesn't look for a file if the type is that of a plain text.
const methods = `
  override fun onNewIntent(intent: android.content.Intent) {
    prepareSharedText(intent)
    super.onNewIntent(intent)
  }

  private fun prepareSharedText(intent: android.content.Intent) {
    if (intent.action != android.content.Intent.ACTION_SEND || intent.type != "text/plain") return
    val text = intent.getCharSequenceExtra(android.content.Intent.EXTRA_TEXT)?.toString()
    if (text == null) {
      intent.type = "text/*"
      return
    }
    val isForDownloader = intent.component?.className?.endsWith("Downloader") == true
    val mark = if (isForDownloader) ${JSON.stringify(downloaderMark)} else ""
    intent.putExtra(android.content.Intent.EXTRA_TEXT, mark + text.removePrefix(mark))
  }
`;

const withPreparedShares = config =>
  withMainActivity(config, mod => {
    const source = mod.modResults.contents;
    if (source.includes('prepareSharedText')) return mod;
    if (!source.includes('super.onCreate(') || source.includes('fun onNewIntent')) {
      throw new Error('MainActivity has changed: adapt plugins/withDownloaderTarget.js.');
    }
    mod.modResults.contents = source
      .replace('super.onCreate(', 'prepareSharedText(intent)\n    super.onCreate(')
      .replace(/}\s*$/, `${methods}}\n`);
    return mod;
  });

module.exports = (config, { label }) => withPreparedShares(withAlias(config, label));
