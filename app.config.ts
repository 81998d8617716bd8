import { existsSync, readFileSync } from 'node:fs';
import type { ExpoConfig } from 'expo/config';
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
  // `native/files.ts` adds the icon.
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
    // Our own changes to the native projects. Expo makes the changes of the last plugin first.
    './native/linkQueries',
    './native/pushService',
    './native/buildSettings',
    './native/accentColor',
    './native/files',
    './native/appAttributes',
    './native/code',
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

export default config;
