type Module = Record<string, unknown>;

const APP = {
  appConfig: { name: '[DEFAULT]', automaticDataCollectionEnabled: true },
  options: { apiKey: 'key', appId: 'app', messagingSenderId: 'sender', projectId: 'quorvel' },
};

/** Services that the app tells something, and from which it expects nothing. */
const told = (constants: object, ...names: string[]): Module => ({
  getConstants: () => constants,
  ...Object.fromEntries(names.map((name) => [name, async () => null])),
});

/** The services of Firebase, which a shop's build has. Remote settings come from the sandbox. */
export function firebaseModules(remoteConfig: Record<string, unknown>) {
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
  const configured = async () => ({ result: true, constants: settings() });

  return {
    NativeRNFBTurboApp: told(
      { NATIVE_FIREBASE_APPS: [APP], FIREBASE_RAW_JSON: '{}' },
      'eventsNotifyReady',
      'eventsAddListener',
      'addListener',
      'removeListeners',
    ),
    NativeRNFBTurboAnalytics: told({}, 'logEvent', 'setUserProperty', 'setUserProperties'),
    NativeRNFBTurboConfig: {
      getConstants: settings,
      setConfigSettings: configured,
      setDefaults: configured,
      fetchAndActivate: configured,
    },
    NativeRNFBTurboCrashlytics: told({}, 'log', 'setUserId', 'recordError'),
    NativeRNFBTurboMessaging: {
      ...told({}, 'signalBackgroundMessageHandlerSet'),
      getToken: async () => 'push-token',
    },
    NativeRNFBTurboPerf: told({}, 'startHttpMetric', 'stopHttpMetric'),
    NativeRNFBTurboUtils: told({ isRunningInTestLab: false }),
  };
}
