import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { Script } from 'node:vm';
import { test as base, expect } from '@playwright/test';
import { type Sandbox, startSandbox } from '../sandbox/server';
import { PHONE_APP } from '../scripts/build';
import { storedSession } from './app';
import { makeActivities } from './phone/activities';
import { bridgeTo } from './phone/bridge';
import { makeBrowser } from './phone/browser';
import { makeCamera } from './phone/camera';
import { startClock } from './phone/clock';
import { makeEngine } from './phone/engine';
import { ExpoObject } from './phone/expoModules';
import { makeFingerprint } from './phone/fingerprint';
import { firebaseModules } from './phone/firebase';
import { makeMap } from './phone/maps';
import { animationModule, nativeModules, platformModule } from './phone/modules';
import { makeNavigation } from './phone/navigation';
import { makeNetwork, SANDBOX_HOST } from './phone/network';
import { makePaymentSheet } from './phone/paymentSheet';
import { makeScheduler } from './phone/scheduler';
import { makeScreen } from './phone/screen';
import { makeShopper } from './phone/shopper';
import { makeStatusBar } from './phone/statusBar';
import { makeStorage, type Storage, storageModules } from './phone/storage';
import { makeVideos } from './phone/videos';
import { makeWebViews } from './phone/webViews';
import { makeWorklets } from './phone/worklets';

let code: Script | undefined;

function appCode(): Script {
  if (code) return code;
  const { fileMetadata } = JSON.parse(readFileSync(join(PHONE_APP, 'metadata.json'), 'utf8'));
  const file = join(PHONE_APP, fileMetadata.android.bundle);
  code = new Script(readFileSync(file, 'utf8'), { filename: 'app.js' });
  return code;
}

/** The first 8 lines of an error's stack, or any other logged value as text. */
const describe = (thing: unknown) =>
  String((thing as Error | undefined)?.stack ?? thing)
    .split('\n')
    .slice(0, 8)
    .join('\n');

/** The API level of Android 15. */
const ANDROID_15 = 35;

/** Runs the Android bundle in Node, with just enough of a phone around it to use the app. */
function startPhone(
  sandbox: Sandbox,
  storage: Storage,
  launchLink?: string,
  androidVersion = ANDROID_15,
) {
  /** Logged errors and warnings, and native functions that the app called but this phone lacks. */
  const errors: string[] = [];
  const report = (...line: unknown[]) => void errors.push(line.map(describe).join(' '));
  /** Links and files that the app has asked the phone to open. */
  const handedOver: string[] = [];
  /** The titles of the system's alerts. */
  const alerts: string[] = [];
  /** What the app has told a screen reader to say. */
  const announced: string[] = [];
  /** The link that last opened the app, until the app takes it. */
  let link = launchLink ?? null;

  const app = makeEngine();
  const bridge = bridgeTo(app, report);
  const clock = startClock();
  const screen = makeScreen(bridge);
  const statusBar = makeStatusBar();
  const worklets = makeWorklets(app, bridge, screen, clock);
  const { timeOut, modules: networkModules } = makeNetwork(bridge, sandbox);
  const activities = makeActivities(clock, bridge);
  const { sheet, modules: paymentModules } = makePaymentSheet(bridge, activities);
  const { browser, modules: browserModules } = makeBrowser(activities, receiveLink);
  const { fingerprint, modules: fingerprintModules } = makeFingerprint(activities);
  const { videos, modules: videoModules } = makeVideos(bridge);
  const { webView, modules: webViewModules } = makeWebViews(bridge, screen);

  function receiveLink(url: string) {
    link = url;
    bridge.emit('url', { url });
  }

  const nativeModule = nativeModules(
    {
      ...activities.modules,
      ...browserModules,
      ...fingerprintModules,
      ...firebaseModules(sandbox.remoteConfig),
      ...networkModules,
      ...paymentModules,
      ...statusBar.modules,
      ...storageModules(storage),
      ...videoModules,
      ...webViewModules,
      ...worklets.modules,
      NativeAnimatedModule: animationModule(activities),
      PlatformConstants: platformModule(androidVersion),
      NativeDOMCxx: { ...screen.measures, linkRootNode: () => ({}) },
      AccessibilityInfo: {
        announceForAccessibility: (text: string) => void announced.push(text),
        getRecommendedTimeoutMillis: (usual: number, answer: (time: number) => void) =>
          answer(usual),
        isReduceMotionEnabled: (answer: (isOn: boolean) => void) => answer(false),
      },
      DialogManagerAndroid: {
        getConstants: () => ({ buttonPositive: -1, buttonNegative: -2, buttonNeutral: -3 }),
        /** Runs on the main thread. The alert is lost if another activity is in front then. */
        showAlert: ({ title }: { title: string }) =>
          void setImmediate(() => activities.isInFront() && alerts.push(title)),
      },
      IntentAndroid: {
        canOpenURL: async () => true,
        async openURL(url: string) {
          handedOver.push(url);
          if (url.startsWith('quorvel:')) receiveLink(url);
        },
      },
      ExpoLinking: {
        getLinkingURL: () => link,
        clearInitialURL() {
          link = null;
        },
      },
      ExpoIntentLauncher: {
        startActivity: async (_action: string, { data }: { data: string }) =>
          void handedOver.push(data),
      },
    },
    bridge,
    report,
  );
  const everyModule = new Proxy({}, { get: (_, name: string) => nativeModule(name) });

  Object.assign(
    app,
    bridge.give({
      ...clock.functions,
      console: { log() {}, info() {}, debug() {}, warn: report, error: report },
      RN$registerCallableModule: bridge.registerAppModule,
      RN$handleException(error: unknown, _isFatal: boolean, isNew: boolean) {
        if (isNew) report(error);
        return true;
      },
      RN$LegacyInterop_UIManager_getConstants: () => ({}),
      RN$LegacyInterop_UIManager_getConstantsForViewManager: () => null,
    }),
    worklets.globals,
    {
      TextEncoder,
      atob,
      btoa,
      global: app,
      RN$Bridgeless: true,
      __nativeComponentRegistry__hasComponent: () => true,
      __turboModuleProxy: nativeModule,
      nativeModuleProxy: everyModule,
      nativeFabricUIManager: screen.renderer,
      nativeRuntimeScheduler: makeScheduler(bridge),
      expo: {
        modules: everyModule,
        getViewConfig: () => ({
          validAttributes: {},
          directEventTypes: { topMountError: { registrationName: 'onMountError' } },
        }),
        EventEmitter: ExpoObject,
        NativeModule: ExpoObject,
        SharedObject: ExpoObject,
        SharedRef: ExpoObject,
      },
    },
  );
  appCode().runInContext(app);
  let rootTag = 1;
  const draw = () => bridge.call('AppRegistry', 'runApplication', 'main', { rootTag });
  draw();

  return {
    ...makeShopper(screen),
    camera: makeCamera(screen),
    map: makeMap(screen),
    navigation: makeNavigation(screen),
    errors,
    alerts,
    announced,
    handedOver,
    browser,
    fingerprint,
    sheet,
    videos,
    webView,
    statusBarStyle: statusBar.style,
    isStill: worklets.areStill,
    /** Waits until the app's timers of up to this time have fired, in milliseconds. */
    letPass: (time: number) =>
      new Promise<void>((resolve) => void clock.functions.setTimeout(resolve, time)),
    setAppInFront: activities.setAppInFront,
    isInFront: activities.isInFront,
    timeOut,
    /**
     * Android replaces the app's activity when the shopper changes the size of texts or the language.
     * The app is drawn anew, but its code goes on running.
     */
    replaceActivity() {
      bridge.callback(app.RN$stopSurface)(rootTag);
      rootTag += 10;
      draw();
    },
    pressBack: () => bridge.emit('hardwareBackPress'),
    receiveLink,
    untakenLink: () => link,
    switchOff() {
      clock.stop();
      bridge.cut();
    },
  };
}

export type Phone = ReturnType<typeof startPhone>;

/** The phone's storage after an earlier visit: as a guest, or signed in as `customerId`. */
export const storageOf = (sandbox: Sandbox, customerId?: string) =>
  makeStorage(
    { onboardingComplete: 'true' },
    customerId ? storedSession(customerId, sandbox) : undefined,
  );

interface PhoneShop {
  sandbox: Sandbox;
  /**
   * Starts the app, with a link if `launchLink` is given. Without `storage`, the app has just been
   * installed. `androidVersion` is an API level.
   */
  start: (storage?: Storage, launchLink?: string, androidVersion?: number) => Phone;
}

/** Starts a new sandbox for each test. Any error that a phone reports fails the test. */
export const test = base.extend<PhoneShop>({
  // biome-ignore lint/correctness/noEmptyPattern: Playwright requires a destructured first argument
  sandbox: async ({}, use) => {
    const sandbox = await startSandbox();
    sandbox.world.origin = `http://${SANDBOX_HOST}`;
    await use(sandbox);
    await sandbox.close();
  },
  start: async ({ sandbox }, use) => {
    const phones: Phone[] = [];
    await use((storage = makeStorage(), launchLink, androidVersion) => {
      const phone = startPhone(sandbox, storage, launchLink, androidVersion);
      phones.push(phone);
      return phone;
    });
    for (const phone of phones) phone.switchOff();
    expect(phones.flatMap(({ errors }) => errors)).toEqual([]);
  },
});

export { expect };
