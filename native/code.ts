import {
  type ConfigPlugin,
  withAppDelegate,
  withMainActivity,
  withMainApplication,
} from 'expo/config-plugins';

/** Inserts code into a generated source file, after the line that `line` matches. */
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
const withoutOldLinks: ConfigPlugin = (app) =>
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
    // Requests, pictures and "fetch" share connections and a cache. Each has its own queue and cookies.
    val httpClient by lazy {
      com.facebook.react.modules.network.OkHttpClientProvider.createClientBuilder(this)
        .also { com.quorvel.app.HttpClientSetup().apply(it) }
        .build()
    }
    com.facebook.react.modules.network.OkHttpClientProvider.setOkHttpClientFactory {
      httpClient.newBuilder()
        .dispatcher(okhttp3.Dispatcher())
        .cookieJar(com.facebook.react.modules.network.ReactCookieJarContainer())
        .build()
    }
`;

/** Runs code of our own when Android starts the app. */
const withAppStart: ConfigPlugin = (app) =>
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
const withTurningWindows: ConfigPlugin = (app) =>
  withAppDelegate(app, (project) => {
    const { contents } = project.modResults;
    project.modResults.contents = insertAfter(/class AppDelegate: .*\{\n/, TURNING, contents);
    return project;
  });

/** Adds code to the source files that Expo generates. */
const withCode: ConfigPlugin = (app) => withTurningWindows(withAppStart(withoutOldLinks(app)));

export default withCode;
