import { copyFileSync, existsSync, mkdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import type { ExpoConfig } from 'expo/config';
import {
  AndroidConfig,
  withAndroidManifest,
  withAndroidStyles,
  withAppDelegate,
  withDangerousMod,
  withGradleProperties,
  withMainActivity,
  withMainApplication,
} from 'expo/config-plugins';
import LINK_PATHS from './src/app/links/paths.json';

const isProduction = process.env.EXPO_PUBLIC_APP_ENV === 'production';
const applicationId = isProduction ? 'com.quorvel.shop' : 'com.quorvel.shop.dev';

/** Firebase's project file, for crash reports, analytics, push messages and remote settings. */
const FIREBASE = './google-services.json';
/**
 * A build fails if the file doesn't list its app. The file of the production app is therefore ignored
 * in development.
 */
const hasFirebase =
  existsSync(FIREBASE) &&
  (isProduction || readFileSync(FIREBASE, 'utf8').includes(`"${applicationId}"`));
const firebasePlugins: ExpoConfig['plugins'] = [
  '@react-native-firebase/app',
  '@react-native-firebase/crashlytics',
  // The plugin of `@react-native-firebase/perf` is left out, because it reports the address of every
  // request. Some contain the number of a gift card. `HttpMetrics` works without the plugin.
  // `FILES` below contains the icon.
  ['@react-native-firebase/messaging', { android: { notificationIcon: 'notification_icon' } }],
];

/**
 * Without this, a production build that lacks a setting would succeed, but the app couldn't use the
 * service. The check is here because each way to build the app reads this file.
 */
function checkSettings(): void {
  const needed = readFileSync('.env.example', 'utf8').matchAll(/^(\w+)=(?! *# optional)/gm);
  const missing = [...needed].flatMap(([, name = '']) => (process.env[name] ? [] : name));
  if (!hasFirebase) missing.push('google-services.json');
  if (missing.length > 0) throw new Error(`A production build also needs ${missing.join(', ')}`);
}
// `scripts/build.ts` sets this to check that the code builds. That app is never released.
if (isProduction && !process.env.ALLOW_MISSING_SETTINGS) checkSettings();

const mapsKey = process.env.GOOGLE_MAPS_KEY;

const deepLinkHosts = (process.env.EXPO_PUBLIC_DEEP_LINK_HOSTS ?? '')
  .split(',')
  .flatMap((host) => (host.trim() ? [host.trim(), `www.${host.trim()}`] : []));

/** The paths of the web site that open in the app, as Android patterns. */
const claimedPaths = new Set(
  Object.values(LINK_PATHS).flatMap((path) => {
    const [start, parameter] = path.split(':');
    return parameter ? [`/${start}..*`] : [`/${path}`, `/${path}/`];
  }),
);
// The form to reset a password is at "/login/?form=reset". Patterns ignore what follows the "?", so
// they can't tell it from the sign-in page.
claimedPaths.delete('/login/');

/** Android combines each scheme with each host and each path. */
const siteLinks = {
  action: 'VIEW',
  autoVerify: true,
  category: ['BROWSABLE', 'DEFAULT'],
  data: [
    { scheme: 'https' },
    { scheme: 'http' },
    ...deepLinkHosts.map((host) => ({ host })),
    ...[...claimedPaths].map((pathPattern) => ({ pathPattern })),
  ],
};

/** A font family. `faces` are the names of its files, such as "500Medium". */
const font = (fontFamily: string, folder: string, ...faces: string[]) => ({
  fontFamily,
  fontDefinitions: faces.map((face) => ({
    path: `@expo-google-fonts/${folder}/${face}/${fontFamily.split('-')[0]}_${face}.ttf`,
    weight: Number.parseInt(face, 10),
  })),
});

/** The fonts that the styles use. For browsers, they are in `src/platform/fonts.web.ts`. */
const fonts = [
  font('Roboto-Regular', 'roboto', '400Regular', '500Medium', '700Bold'),
  font('Roboto-Medium', 'roboto', '500Medium'),
  font('Roboto-Bold', 'roboto', '700Bold'),
  font('RobotoCondensed-Bold', 'roboto-condensed', '700Bold'),
  font('Oswald-Regular', 'oswald', '400Regular'),
  font('Oswald-Medium', 'oswald', '500Medium'),
  font('Oswald-SemiBold', 'oswald', '600SemiBold'),
  font('Oswald-Bold', 'oswald', '700Bold'),
];
const fontFiles = fonts.flatMap(({ fontDefinitions }) => fontDefinitions.map(({ path }) => path));

const config: ExpoConfig = {
  name: isProduction ? 'Quorvel' : 'Quorvel Dev',
  slug: 'quorvel',
  version: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  primaryColor: '#DA1A32',
  icon: './src/assets/images/appIcon.png',
  // Google's sign-in page returns to the app with the second one.
  scheme: ['quorvel', applicationId],
  experiments: { reactCompiler: true },
  extra: { hasFirebase, hasMaps: Boolean(mapsKey) },
  web: { name: 'Quorvel', bundler: 'metro', output: 'single' },
  ios: {
    bundleIdentifier: applicationId,
    // Otherwise, Firebase reports the address of every request on iOS too.
    infoPlist: { firebase_performance_instrumentation_enabled: false },
  },
  android: {
    package: applicationId,
    versionCode: 1,
    // A phone restored from a backup would use the push token of the old phone. Since Android 12,
    // this only prevents backups in the cloud. `transferRules.xml` prevents copies to a new phone.
    allowBackup: false,
    adaptiveIcon: {
      foregroundImage: './src/assets/images/appIconForeground.png',
      monochromeImage: './src/assets/images/appIconForeground.png',
      backgroundColor: '#ffffff',
    },
    permissions: ['android.permission.POST_NOTIFICATIONS'],
    // Some packages request permissions that the app doesn't need.
    blockedPermissions: [
      'android.permission.READ_EXTERNAL_STORAGE',
      'android.permission.READ_MEDIA_IMAGES',
      'android.permission.RECORD_AUDIO',
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.WRITE_SETTINGS',
    ],
    // Without a host, the filter would match every web page.
    intentFilters: deepLinkHosts.length > 0 ? [siteLinks] : [],
    ...(hasFirebase && { googleServicesFile: FIREBASE }),
    ...(mapsKey && { config: { googleMaps: { apiKey: mapsKey } } }),
  },
  plugins: [
    [
      'expo-splash-screen',
      {
        image: './src/assets/images/appIconForeground.png',
        imageWidth: 240,
        backgroundColor: '#ffffff',
      },
    ],
    ['expo-font', { android: { fonts }, ios: { fonts: [...new Set(fontFiles)] } }],
    ['expo-camera', { recordAudioAndroid: false }],
    ['expo-image-picker', { microphonePermission: false }],
    'expo-location',
    '@adyen/react-native',
    // The sandbox only supports http, which Android's release builds block by default.
    ['expo-build-properties', { android: { usesCleartextTraffic: !isProduction } }],
    ...(hasFirebase ? firebasePlugins : []),
  ],
};

/** Sets the color of text cursors and selections. */
const withAccentColor = (app: ExpoConfig) =>
  withAndroidStyles(app, (project) => {
    project.modResults = AndroidConfig.Styles.assignStylesValue(project.modResults, {
      add: true,
      parent: AndroidConfig.Styles.getAppThemeGroup(),
      name: 'colorAccent',
      value: '@color/colorPrimary',
    });
    return project;
  });

/** Files that are added to the Android project, and those that they are copied from. */
const FILES = {
  // Their package isn't the app's, because that has another name in development.
  'java/com/quorvel/app/HttpClientSetup.java': 'src/platform/native/HttpClientSetup.java',
  'java/com/quorvel/app/RestoredPaymentSheet.java': 'src/platform/native/RestoredPaymentSheet.java',
  'res/drawable/notification_icon.png': 'src/assets/images/notificationIcon.png',
  'res/xml/transfer_rules.xml': 'src/assets/transferRules.xml',
};

const withFiles = (app: ExpoConfig) =>
  withDangerousMod(app, [
    'android',
    (project) => {
      for (const [name, source] of Object.entries(FILES)) {
        const file = join(project.modRequest.platformProjectRoot, 'app/src/main', name);
        mkdirSync(dirname(file), { recursive: true });
        copyFileSync(source, file);
      }
      return project;
    },
  ]);

/** Attributes of the Android app that Expo has no settings for. */
const ATTRIBUTES = {
  'android:dataExtractionRules': '@xml/transfer_rules',
  // The pages aren't designed to be mirrored, as they would be on phones set to Arabic or Hebrew.
  'android:supportsRtl': 'false',
  // The payment sheet's own manifest says "true". Without this, the build would fail.
  'tools:replace': 'android:supportsRtl',
};

const withAttributes = (app: ExpoConfig) =>
  withAndroidManifest(app, (project) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    Object.assign(application.$, ATTRIBUTES);
    return project;
  });

/**
 * Android passes push messages to only one service. Declared here, the marketing service takes
 * precedence over React Native Firebase, which wouldn't show them. That library's receiver gets them
 * too. It would start the app for each message, and the app would open the link without a tap.
 */
const withPushService = (app: ExpoConfig) =>
  withAndroidManifest(app, (project) => {
    const name = 'com.klaviyo.pushFcm.KlaviyoPushService';
    const action = [{ $: { 'android:name': 'com.google.firebase.MESSAGING_EVENT' } }];
    const unwanted = 'io.invertase.firebase.messaging.ReactNativeFirebaseMessagingReceiver';
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    application.service = [
      ...(application.service ?? []),
      { $: { 'android:name': name, 'android:exported': 'false' }, 'intent-filter': [{ action }] },
    ];
    application.receiver = [
      ...(application.receiver ?? []),
      { $: { 'android:name': unwanted, 'tools:node': 'remove' } },
    ];
    return project;
  });

/** Settings of the Android build. They replace those of Expo's template. */
const BUILD_SETTINGS = {
  // With the template's 2 GB of heap and 512 MB of metaspace, release builds can run out of memory
  // while Android's linter checks all native packages.
  'org.gradle.jvmargs': '-Xmx4096m -XX:MaxMetaspaceSize=1536m',
  // Turns off the marketing service's geofences, which need the location even in the background.
  klaviyoIncludeLocation: 'false',
};

const withBuildSettings = (app: ExpoConfig) =>
  withGradleProperties(app, (project) => {
    for (const [name, value] of Object.entries(BUILD_SETTINGS)) {
      AndroidConfig.BuildProperties.updateAndroidBuildProperty(project.modResults, name, value);
    }
    return project;
  });

/** Links that open other apps. Android only says whether it can open the kinds declared here. */
const LINKS = ['https', 'http', 'mailto', 'tel', 'geo', 'market'];

const withLinkQueries = (app: ExpoConfig) =>
  withAndroidManifest(app, (project) => {
    const intent = LINKS.map((scheme) => ({
      action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
      data: [{ $: { 'android:scheme': scheme } }],
    }));
    project.modResults.manifest.queries = [{ intent }];
    return project;
  });

/** Inserts code into a native source file, after the line that `line` matches. */
function insertAfter(line: RegExp, code: string, source: string): string {
  if (!line.test(source)) throw new Error(`The native project has no line like ${line}`);
  return source.replace(line, (start) => start + code);
}

const FORGETTING = `    // Otherwise, the app would open the link that once launched it.
    val history = android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY
    if (savedInstanceState != null || (intent.flags and history) != 0) intent.data = null
`;

/**
 * Keeps an old link from opening again when Android restores the app, or when the shopper returns
 * to it from the list of recent apps.
 */
const withoutOldLinks = (app: ExpoConfig) =>
  withMainActivity(app, (project) => {
    const { contents } = project.modResults;
    project.modResults.contents = insertAfter(/ fun onCreate\(.*\{\n/, FORGETTING, contents);
    return project;
  });

const APP_START = `    // Expo does this too, but only after the bar with Android's own buttons has got its color.
    androidx.appcompat.app.AppCompatDelegate.setDefaultNightMode(
      androidx.appcompat.app.AppCompatDelegate.MODE_NIGHT_NO
    )
    registerActivityLifecycleCallbacks(com.quorvel.app.RestoredPaymentSheet())
    com.facebook.react.modules.network.NetworkingModule
      .setCustomClientBuilder(com.quorvel.app.HttpClientSetup())
`;

/** Runs code of our own when Android starts the app. */
const withAppStart = (app: ExpoConfig) =>
  withMainApplication(app, (project) => {
    const { contents } = project.modResults;
    project.modResults.contents = insertAfter(/ loadReactNative\(this\)\n/, APP_START, contents);
    return project;
  });

const TURNING = `  // Pages stay upright. Windows in front of them decide for themselves.
  override func application(
    _ application: UIApplication,
    supportedInterfaceOrientationsFor window: UIWindow?
  ) -> UIInterfaceOrientationMask {
    window?.rootViewController?.presentedViewController == nil ? .portrait : .allButUpsideDown
  }

`;

/** Lets a product's pictures rotate on iOS. On Android, `src/platform/Upright.tsx` does that. */
const withTurningWindows = (app: ExpoConfig) =>
  withAppDelegate(app, (project) => {
    const { contents } = project.modResults;
    project.modResults.contents = insertAfter(/class AppDelegate: .*\{\n/, TURNING, contents);
    return project;
  });

export default [
  withLinkQueries,
  withPushService,
  withBuildSettings,
  withAccentColor,
  withFiles,
  withAttributes,
  withoutOldLinks,
  withAppStart,
  withTurningWindows,
].reduce((app, withChange) => withChange(app), config);
