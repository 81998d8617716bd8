/*
 * Answers the app's calls to native modules with fixed results, functions that do nothing and a
 * few real ones, such as hashes. `nativeModules` merges three sources into one map when it is
 * called: what `expoModules` returns, the table here and the caller's `more`. The function that it
 * returns then only looks up names in that map. Modules unknown to `expoModules` are wrapped so
 * that reading a missing member is reported, while Expo's go without that check. `platformModule`
 * and `animationModule` depend on an argument, so they are built on request instead of being in
 * the table.
 */
import { createHash, randomUUID, webcrypto } from 'node:crypto';
import type { Activities } from './activities';
import type { Bridge } from './bridge';
import { expoModules } from './expoModules';
import { SAFE_AREA } from './screen';

type Module = Record<string, unknown>;

/** Functions that do nothing, because these tests don't need their effect. */
const noOps = (...names: string[]): Module =>
  Object.fromEntries(names.map((name) => [name, () => {}]));
const constants = (values: object): Module => ({ getConstants: () => values });

/**
 * Divided by the scale, these give the window that the layout uses: 1080 / 2.625 is about 411 and
 * 2340 / 2.625 about 891. If only one of the two places changes, the app's idea of the window no
 * longer matches its measured views.
 */
const PIXELS = { width: 1080, height: 2340, scale: 2.625, fontScale: 1, densityDpi: 420 };

/**
 * Removes the first hyphen, so 'SHA-256' becomes 'SHA256' for Node. An algorithm that Node doesn't
 * know throws.
 */
const hash = (algorithm: string, data: string | Uint8Array) =>
  createHash(algorithm.replace('-', '')).update(data);

const PERMISSION = { granted: true, status: 'granted', canAskAgain: true, expires: 'never' };

interface Animation {
  toValue?: number;
  /** -1 repeats forever. */
  iterations?: number;
}

/**
 * The native modules, and the results of Expo's. Functions that are `undefined` here don't exist on
 * Android either, and the libraries check for that.
 */
const MODULES: Record<string, Module> = {
  BlobModule: { ...constants({}), ...noOps('addNetworkingHandler', 'createFromParts', 'release') },
  DeviceEventManager: noOps('invokeDefaultBackPressHandler'),
  DeviceInfo: constants({
    Dimensions: { windowPhysicalPixels: PIXELS, screenPhysicalPixels: PIXELS },
  }),
  ExponentConstants: { manifest: JSON.stringify({ extra: { hasFirebase: true, hasMaps: true } }) },
  ExpoApplication: {
    applicationId: 'com.quorvel.shop.dev',
    applicationName: 'Quorvel Dev',
    nativeApplicationVersion: '1.0.0',
    nativeBuildVersion: '1',
  },
  ExpoCrypto: {
    // Writes into the caller's array instead of returning the bytes. `set` throws a RangeError if
    // that array is shorter than the digest, which has 32 bytes for SHA-256.
    digest: (algorithm: string, output: Uint8Array, data: Uint8Array) =>
      output.set(hash(algorithm, data).digest()),
    digestStringAsync: async (
      algorithm: string,
      text: string,
      { encoding }: { encoding: 'base64' | 'hex' },
    ) => hash(algorithm, text).digest(encoding),
    getRandomValues: (array: Uint8Array) => webcrypto.getRandomValues(array),
    randomUUID,
  },
  ExpoCamera: {
    getCameraPermissionsAsync: async () => PERMISSION,
    requestCameraPermissionsAsync: async () => PERMISSION,
  },
  ExpoLocation: {
    getForegroundPermissionsAsync: async () => PERMISSION,
    getCurrentPositionAsync: async () => ({ coords: { latitude: 44.81, longitude: -91.5 } }),
    reverseGeocodeAsync: async () => [{ city: 'Ridgeport', region: 'WI', postalCode: '54901' }],
  },
  ExponentImagePicker: {
    launchCameraAsync: async () => ({ canceled: true, assets: null }),
    launchImageLibraryAsync: async () => ({ canceled: true, assets: null }),
    requestCameraPermissionsAsync: async () => PERMISSION,
  },
  I18nManager: constants({ isRTL: false }),
  ImageLoader: { getSize: async () => [400, 400], prefetchImage: async () => true },
  KlaviyoReactNativeSdk: {
    ...constants({ PROFILE_KEYS: {}, EVENT_NAMES: {} }),
    ...noOps('initialize', 'setProfile', 'setExternalId', 'setEmail', 'resetProfile'),
    ...noOps('createEvent', 'setPushToken'),
  },
  NativeIdleCallbacksCxx: {
    // Returns the handle of `setImmediate`, which is what `clearImmediate` below needs to cancel
    // the call.
    requestIdleCallback: (call: (deadline: object) => void) =>
      setImmediate(call, { didTimeout: false, timeRemaining: () => 50 }),
    cancelIdleCallback: clearImmediate,
  },
  NativeMicrotasksCxx: { queueMicrotask },
  PermissionsAndroid: {
    checkPermission: async () => true,
    requestPermission: async () => 'granted',
  },
  RNCSafeAreaContext: constants({ initialWindowMetrics: SAFE_AREA }),
  RNGestureHandlerModule: {
    ...noOps('install', 'createGestureHandler', 'attachGestureHandler', 'updateGestureHandler'),
    ...noOps('dropGestureHandler', 'flushOperations'),
  },
  RNMapsAirModule: {},
  ShareModule: { share: async () => ({ action: 'sharedAction' }) },
  SourceCode: constants({ scriptURL: 'assets://index.android.bundle' }),
};

/** `version` is the API level of Android. */
export const platformModule = (version: number): Module => ({
  ...constants({ Version: version, reactNativeVersion: { major: 0, minor: 86 } }),
  forceTouchAvailable: undefined,
});

export const animationModule = ({ finishAnimation }: Activities): Module => ({
  queueAndExecuteBatchedOperations: undefined,
  // An endless animation never reports an end, so its callback is dropped. For others,
  // `finishAnimation` gets a function that reports the target as the final value: with a `toValue`
  // of 1, the app receives `{ finished: true, value: 1 }`.
  startAnimatingNode: (
    _id: number,
    _node: number,
    { toValue: value, iterations }: Animation,
    end: (result: object) => void,
  ) => iterations !== -1 && finishAnimation(() => end({ finished: true, value })),
  getValue: (_node: number, answer: (value: number) => void) => answer(0),
  ...noOps('createAnimatedNode', 'updateAnimatedNodeConfig', 'dropAnimatedNode'),
  ...noOps('connectAnimatedNodes', 'disconnectAnimatedNodes', 'restoreDefaultValues'),
  ...noOps('connectAnimatedNodeToView', 'disconnectAnimatedNodeFromView'),
  ...noOps('setAnimatedNodeValue', 'setAnimatedNodeOffset', 'flattenAnimatedNodeOffset'),
  ...noOps('extractAnimatedNodeOffset', 'stopAnimation'),
  ...noOps('startListeningToAnimatedNodeValue', 'stopListeningToAnimatedNodeValue'),
  ...noOps('addAnimatedEventToView', 'removeAnimatedEventFromView'),
  ...noOps('startOperationBatch', 'finishOperationBatch', 'addListener', 'removeListeners'),
});

/** Makes React Native use the default of each feature flag. */
const FLAGS = new Proxy({}, { get: () => undefined });

/**
 * Returns a function that finds a native module by name. It returns null for a missing module, as a
 * phone does. If the app uses a function that a module lacks, that is reported.
 */
export function nativeModules(
  more: Record<string, Module>,
  { give }: Bridge,
  report: (error: string) => void,
): (name: string) => unknown {
  const strict = (module: Module, moduleName: string) =>
    new Proxy(give(module) as Module, {
      get(functions, name) {
        // `in` also finds keys whose value is `undefined`, so listing a function as `undefined`
        // lets libraries check for it without a report. `then` is exempt because promises look it
        // up on whatever they resolve to. Symbols are skipped too.
        const isMissing = typeof name === 'string' && name !== 'then' && !(name in functions);
        if (isMissing) report(`The phone has no ${moduleName}.${name}`);
        return functions[name as string];
      },
    });

  const expo = expoModules();
  const modules = new Map<string, unknown>([['NativeReactNativeFeatureFlagsCxx', FLAGS]]);
  // The last source wins for a whole module: an entry in `more` replaces the one in `MODULES` and
  // isn't merged with it.
  for (const [name, module] of Object.entries({ ...expo, ...MODULES, ...more })) {
    const isExpo = name in expo;
    // Expo's modules are the exception: the members given here override single members of
    // `expo[name]`, and the rest of them stay.
    modules.set(name, isExpo ? give({ ...expo[name], ...module }) : strict(module, name));
  }
  return (name) => modules.get(name) ?? null;
}
