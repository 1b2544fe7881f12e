import type { ExpoConfig } from 'expo/config';

/** The build settings; .env.example explains each. Public values only: anyone can read them inside the app. */
export const defaultSettings = {
  ENVIRONMENT: 'dev',
  APP_ID: 'com.example.kavori',
  BUILD_NUMBER: '1',
  BASE_URL: '',
  ACTION_CABLE_URL: '',
  CDN_URL: '',
  WEB_SITE_URL: '',
  WEB_APP_URL: '',
  HELP_URL: '',
  HELP_ANALYTICS_METRICS_URL: '',
  HELP_DEFAULT_LOCATION_URL: '',
  HELP_FACEBOOK_GROUPS_URL: '',
  HELP_FACEBOOK_REMINDERS_URL: '',
  HELP_MASTODON_URL: '',
  HELP_MENTIONS_URL: '',
  HELP_PERMISSION_LEVELS_URL: '',
  HELP_SYNC_POSTS_URL: '',
  HELP_TELEGRAM_URL: '',
  HELP_THREADS_REMINDERS_URL: '',
  HELP_TWO_FACTOR_URL: '',
  HELP_X_LONG_POSTS_URL: '',
  HELP_X_REMINDERS_URL: '',
  AI_ASSIST_URL: '',
  PRODUCT_UPDATES_URL: '',
  USER_AGENT: 'Kavori',
  DEEP_LINKING: 'kavori',
  RECAPTCHA_SITE_KEY: '',
  SENTRY_DSN: '',
  GIPHY_API_KEY: '',
  UNSPLASH_ACCESS_KEY: '',
  FACEBOOK_APP_ID: '',
  FACEBOOK_TEST_APP_ID: '',
  APP_STORE_URL: '',
  TELEGRAM_BOT_HANDLE: '@example_bot',
  TELEGRAM_BOT_URL: '',
  BLUESKY_EXAMPLE_HANDLE: 'username.bsky.social',
  REVIEW_CONTACT_EMAIL: 'reviews@example.com',
  TIKTOK_BRANDED_CONTENT_URL: '',
  TIKTOK_MUSIC_USAGE_URL: '',
  AI_KEY_PAGE_URL: '',
};
export type Settings = typeof defaultSettings;

const { env } = process;
const settings = Object.fromEntries(
  Object.entries(defaultSettings).map(([name, fallback]) => [name, env[name] || fallback]),
) as Settings;

if (!['prod', 'stage', 'dev'].includes(settings.ENVIRONMENT)) {
  // Not thrown: Expo would bury the line under a stack.
  console.error(`ENVIRONMENT must be "prod", "stage" or "dev", not "${settings.ENVIRONMENT}".`);
  process.exit(1);
}

const production = settings.ENVIRONMENT === 'prod';
const name = 'Kavori';
const id = settings.APP_ID;
const picture = (file: string) => `./app/assets/images/app/${file}.png`;
const colors = { light: '#FFFFFF', dark: '#1B1D21', accent: '#00C2FF' };

// One family for each weight, named as the files name themselves: with a single family iOS mixes up the light weights.
const fonts = ['Light', 'Regular', 'Medium', 'SemiBold', 'Bold'].map((style, index) => {
  const weight = (index + 3) * 100;
  const path = `./node_modules/@expo-google-fonts/inter/${weight}${style}/Inter_${weight}${style}.ttf`;
  return { fontFamily: `Inter-${style}`, weight, path };
});

// What an iPhone says when it asks for a permission, in the interface's languages.
const permissionTexts = {
  NSCameraUsageDescription: {
    en: 'Take pictures and videos for your posts.',
    it: 'Scatta foto e gira video per i tuoi post.',
    es: 'Haz fotos y graba vídeos para tus publicaciones.',
    fr: 'Prenez des photos et des vidéos pour vos publications.',
    de: 'Nimm Fotos und Videos für deine Beiträge auf.',
  },
  NSMicrophoneUsageDescription: {
    en: 'Record sound with your videos.',
    it: 'Registra l’audio dei tuoi video.',
    es: 'Graba el sonido de tus vídeos.',
    fr: 'Enregistrez le son de vos vidéos.',
    de: 'Nimm den Ton zu deinen Videos auf.',
  },
  // Choosing a picture needs no permission, because the system's own picker hands it over.
  NSPhotoLibraryUsageDescription: {
    en: 'Save pictures and videos to your library, and see your recent downloads.',
    it: 'Salva foto e video nella tua libreria e ritrova i download recenti.',
    es: 'Guarda fotos y vídeos en tu fototeca y consulta tus descargas recientes.',
    fr: 'Enregistrez des photos et des vidéos dans votre photothèque et retrouvez vos téléchargements récents.',
    de: 'Sichere Fotos und Videos in deiner Mediathek und sieh dir deine letzten Downloads an.',
  },
  NSPhotoLibraryAddUsageDescription: {
    en: 'Save pictures and videos to your library.',
    it: 'Salva foto e video nella tua libreria.',
    es: 'Guarda fotos y vídeos en tu fototeca.',
    fr: 'Enregistrez des photos et des vidéos dans votre photothèque.',
    de: 'Sichere Fotos und Videos in deiner Mediathek.',
  },
};
const languages = ['en', 'it', 'es', 'fr', 'de'] as const;
const locales = Object.fromEntries(
  languages.map(language => [
    language,
    { ios: Object.fromEntries(Object.entries(permissionTexts).map(([key, text]) => [key, text[language]])) },
  ]),
);

const plugins: ExpoConfig['plugins'] = [
  './plugins/withExtensionPrivacy',
  [
    'expo-build-properties',
    {
      ios: { enableSceneSupport: true, useFrameworks: 'static', forceStaticLinking: ['RNFBApp', 'RNFBMessaging'] },
      android: {
        usesCleartextTraffic: !production,
        // The apps that reminder posts are shared into. Android hides all others.
        manifestQueries: { package: ['com.facebook.katana', 'com.instagram.android', 'com.twitter.android'] },
      },
    },
  ],
  [
    'expo-font',
    {
      ios: { fonts: fonts.map(({ path }) => path) },
      android: { fonts: fonts.map(({ fontFamily, ...file }) => ({ fontFamily, fontDefinitions: [file] })) },
    },
  ],
  [
    'expo-image-picker',
    {
      cameraPermission: permissionTexts.NSCameraUsageDescription.en,
      microphonePermission: permissionTexts.NSMicrophoneUsageDescription.en,
    },
  ],
  ['expo-localization', { supportedLocales: [...languages] }],
  [
    'expo-media-library',
    {
      photosPermission: permissionTexts.NSPhotoLibraryUsageDescription.en,
      savePhotosPermission: permissionTexts.NSPhotoLibraryAddUsageDescription.en,
      granularPermissions: ['photo', 'video'],
    },
  ],
  [
    'expo-notifications',
    {
      icon: picture('notification'),
      color: colors.accent,
      mode: production ? 'production' : 'development',
    },
  ],
  ['expo-secure-store', { faceIDPermission: false }],
  [
    'expo-sharing',
    {
      android: {
        enabled: true,
        singleShareMimeTypes: ['text/plain', 'image/*', 'video/*'],
        multipleShareMimeTypes: ['image/*', 'video/*'],
      },
      ios: {
        enabled: true,
        appGroupId: `group.${id}`,
        activationRule: {
          supportsText: true,
          supportsWebUrlWithMaxCount: 1,
          supportsImageWithMaxCount: 20,
          supportsMovieWithMaxCount: 20,
        },
      },
    },
  ],
  [
    'expo-splash-screen',
    {
      image: picture('splash'),
      imageWidth: 160,
      backgroundColor: colors.light,
      dark: { image: picture('splash'), backgroundColor: colors.dark },
    },
  ],
  // The interface's colour of links.
  ['./plugins/withAccentColor', { light: '#006C9E', dark: '#3DD0FF' }],
  ['./plugins/withDownloaderTarget', { label: `${name} Downloader` }],
  './plugins/withFirebase',
  './plugins/withKeptActivity',
  './plugins/withMendedLibraries',
  './plugins/withNamedShareExtension',
  './plugins/withNavigationBarScheme',
  './plugins/withoutReplayedIntents',
  './plugins/withRoomyStorage',
];

// This plugin only uploads source maps, and fails a native build that has no account to upload them to.
if (env.SENTRY_ORG) {
  plugins.push(['@sentry/react-native/expo', { organization: env.SENTRY_ORG, project: env.SENTRY_PROJECT }]);
}

const config: ExpoConfig = {
  name,
  slug: 'kavori',
  version: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  icon: picture('icon'),
  scheme: settings.DEEP_LINKING,
  extra: settings,
  locales,
  android: {
    package: id,
    versionCode: Number(settings.BUILD_NUMBER),
    adaptiveIcon: {
      foregroundImage: picture('adaptive'),
      monochromeImage: picture('adaptive'),
      backgroundColor: colors.dark,
    },
    // The image picker's plugin asks for the microphone, but on Android the camera's own app records the sound.
    blockedPermissions: [
      'android.permission.RECORD_AUDIO',
      ...(production ? ['android.permission.SYSTEM_ALERT_WINDOW'] : []),
    ],
  },
  ios: {
    bundleIdentifier: id,
    buildNumber: settings.BUILD_NUMBER,
    config: { usesNonExemptEncryption: false },
    privacyManifests: {
      NSPrivacyAccessedAPITypes: [
        {
          NSPrivacyAccessedAPIType: 'NSPrivacyAccessedAPICategoryUserDefaults',
          NSPrivacyAccessedAPITypeReasons: ['CA92.1', '1C8F.1'],
        },
      ],
    },
    infoPlist: { LSApplicationQueriesSchemes: ['facebook-stories', 'instagram', 'instagram-stories'] },
  },
  web: { bundler: 'metro', output: 'single', favicon: picture('favicon') },
  plugins,
  experiments: { reactCompiler: true },
};

export default config;
