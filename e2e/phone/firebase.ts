/**
 * Answers the app's Firebase calls from memory, without a network. Functions whose result the app
 * doesn't use resolve to null. Remote Config turns the object passed in into settings, which its
 * constants and its calls share.
 */
type Module = Record<string, unknown>;

const APP = {
  appConfig: { name: '[DEFAULT]', automaticDataCollectionEnabled: true },
  options: { apiKey: 'key', appId: 'app', messagingSenderId: 'sender', projectId: 'quorvel' },
};

/** A module whose functions the app calls without using a result. */
const withoutResults = (constants: object, ...names: string[]): Module => ({
  getConstants: () => constants,
  ...Object.fromEntries(names.map((name) => [name, async () => null])),
});

/** Firebase's modules, as in a production build. Remote Config gets its values from the sandbox. */
export function firebaseModules(remoteConfig: Record<string, unknown>) {
  // Reads `remoteConfig` anew on each call, so a key changed in that object later shows up in the
  // next answer. Values leave as text: 5 becomes '5', and { a: 1 } becomes '{"a":1}'. Null has the
  // type 'object' too, and becomes 'null' through JSON.
  const settings = () => ({
    fetchTimeout: 60,
    minimumFetchInterval: 0,
    lastFetchTime: 0,
    lastFetchStatus: 'success',
    values: Object.fromEntries(
      Object.entries(remoteConfig).map(([key, value]) => [
        key,
        {
          value: typeof value === 'object' ? JSON.stringify(value) : String(value),
          source: 'remote',
        },
      ]),
    ),
  });
  // Ignores its arguments, so defaults that the app sets never mix with the values from
  // `remoteConfig`. Fetching can't fail here.
  const configured = async () => ({ result: true, constants: settings() });

  return {
    NativeRNFBTurboApp: withoutResults(
      { NATIVE_FIREBASE_APPS: [APP], FIREBASE_RAW_JSON: '{}' },
      'eventsNotifyReady',
      'eventsAddListener',
      'addListener',
      'removeListeners',
    ),
    NativeRNFBTurboAnalytics: withoutResults(
      {},
      'logEvent',
      'setUserProperty',
      'setUserProperties',
    ),
    NativeRNFBTurboConfig: {
      getConstants: settings,
      setConfigSettings: configured,
      setDefaults: configured,
      fetchAndActivate: configured,
    },
    NativeRNFBTurboCrashlytics: withoutResults({}, 'log', 'setUserId', 'recordError'),
    NativeRNFBTurboMessaging: {
      ...withoutResults({}, 'signalBackgroundMessageHandlerSet'),
      getToken: async () => 'push-token',
    },
    NativeRNFBTurboPerf: withoutResults({}, 'startHttpMetric', 'stopHttpMetric'),
    NativeRNFBTurboUtils: withoutResults({ isRunningInTestLab: false }),
  };
}
