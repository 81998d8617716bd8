import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { createContext, runInContext } from 'node:vm';
import { PHONE_APP } from '../scripts/build';

interface View {
  /** Null where a view is drawn as views are by themselves. */
  props: { text?: string } | null;
  children: View[];
}

/** Answers every call, and every call on its answer; classes can extend it. */
const anything: Record<string, unknown> = new Proxy(function anything() {}, {
  get(target, key) {
    if (key === 'prototype') return target.prototype;
    if (key === Symbol.toPrimitive) return () => '';
    return key === 'then' || typeof key === 'symbol' ? undefined : anything;
  },
  apply: () => anything,
  construct: () => anything,
}) as never;

const answering = (answers: Record<string, unknown>) =>
  new Proxy(answers, { get: (own, key: string) => (key in own ? own[key] : anything[key]) });
const constants = (values: object) => answering({ getConstants: () => values });

const SIZE = { width: 1080, height: 2340, scale: 2.625, fontScale: 1, densityDpi: 420 };
const WINDOW = {
  insets: { top: 24, right: 0, bottom: 24, left: 0 },
  frame: { x: 0, y: 0, width: 411, height: 891 },
};

const ABSENT = [
  'EXDevLauncher',
  'ExpoUpdates',
  'NativePerformanceCxx',
  'PlatformLocalStorage',
  'RNC_AsyncSQLiteDBStorage',
];

/** The modules whose answers the start depends on. */
const MODULES: Record<string, unknown> = {
  DeviceInfo: constants({ Dimensions: { windowPhysicalPixels: SIZE, screenPhysicalPixels: SIZE } }),
  ExpoSecureStore: answering({ getValueWithKeyAsync: async () => null }),
  ExponentConstants: answering({ manifest: '{}' }),
  I18nManager: constants({ isRTL: false }),
  NativeMicrotasksCxx: { queueMicrotask },
  NativeReactNativeFeatureFlagsCxx: new Proxy({}, { get: () => () => false }),
  PlatformConstants: constants({ Version: 35, reactNativeVersion: { major: 0, minor: 86 } }),
  RNCSafeAreaContext: constants({ initialWindowMetrics: WINDOW }),
  RNCAsyncStorage: answering({
    multiGet: (_keys: string[], answer: (error: null, found: unknown[]) => void) =>
      setImmediate(answer, null, []),
  }),
  SourceCode: constants({ scriptURL: 'assets://index.android.bundle' }),
  StatusBarManager: constants({ HEIGHT: 24, DEFAULT_BACKGROUND_COLOR: 0 }),
};

function appCode() {
  const { fileMetadata } = JSON.parse(readFileSync(join(PHONE_APP, 'metadata.json'), 'utf8'));
  return readFileSync(join(PHONE_APP, fileMetadata.android.bundle), 'utf8');
}

type Call = (name: string, details: object) => void;

/** Runs the Android app on just enough of a phone to draw the first screen of a new shopper. */
export function startPhone() {
  const errors: unknown[] = [];
  /** Links that the app wants opened. */
  const handedOver: string[] = [];
  const modules: Record<string, unknown> = {
    ...MODULES,
    IntentAndroid: answering({
      getInitialURL: async () => null,
      openURL: async (url: string) => handedOver.push(url),
    }),
  };
  const nativeModule = (name: string) =>
    ABSENT.includes(name) ? null : (modules[name] ?? anything);
  const everyModule = new Proxy({}, { get: (_, name: string) => nativeModule(name) });
  const callable: Record<string, () => Record<'runApplication' | 'emit', Call>> = {};
  let shown: View[] = [];
  let tell: (view: unknown, event: string, details: object) => void;

  const phone = createContext({
    ...{ setTimeout, clearTimeout, setInterval, clearInterval, TextEncoder, atob, btoa },
    requestAnimationFrame: (draw: () => void) => setTimeout(draw, 16),
    cancelAnimationFrame: clearTimeout,
    console: {
      ...{ log() {}, info() {}, debug() {} },
      warn: (...line: unknown[]) => errors.push(line),
      error: (...line: unknown[]) => errors.push(line),
    },
    RN$Bridgeless: true,
    RN$handleException: (error: unknown) => errors.push(error),
    RN$registerCallableModule: (name: string, module: never) => {
      callable[name] = module;
    },
    RN$LegacyInterop_UIManager_getConstants: () => ({}),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => null,
    __nativeComponentRegistry__hasComponent: () => true,
    __turboModuleProxy: nativeModule,
    __workletsModuleProxy: anything,
    __reanimatedModuleProxy: anything,
    nativeModuleProxy: everyModule,
    expo: answering({ modules: everyModule }),
    nativeFabricUIManager: answering({
      registerEventHandler: (handler: typeof tell) => {
        tell = handler;
      },
      createNode(
        _tag: number,
        name: string,
        _root: number,
        props: object | null,
        view: unknown,
      ): View {
        if (name === 'RNCSafeAreaProvider') setTimeout(() => tell(view, 'topInsetsChange', WINDOW));
        return { props, children: [] };
      },
      cloneNodeWithNewProps: (view: View, props: object) => ({
        ...view,
        props: { ...view.props, ...props },
      }),
      cloneNodeWithNewChildren: (view: View, children: View[] = []) => ({ ...view, children }),
      cloneNodeWithNewChildrenAndProps: (view: View, props: object) => ({
        props: { ...view.props, ...props },
        children: [],
      }),
      createChildSet: () => [],
      appendChild(parent: View, child: View) {
        parent.children.push(child);
        return parent;
      },
      appendChildToSet: (views: View[], view: View) => views.push(view),
      completeRoot: (_root: number, views: View[]) => {
        shown = views;
      },
      unstable_DefaultEventPriority: 32,
      unstable_getCurrentEventPriority: () => 32,
    }),
  });
  phone.global = phone;
  runInContext(appCode(), phone);
  if (errors.length > 0) throw errors[0];
  callable.AppRegistry?.().runApplication('main', { rootTag: 1 });

  const textsIn = ({ props, children }: View): string[] =>
    [props?.text ?? '', ...children.flatMap(textsIn)].filter(Boolean);
  return {
    errors,
    handedOver,
    texts: () => shown.flatMap(textsIn),
    receiveLink: (url: string) => callable.RCTDeviceEventEmitter?.().emit('url', { url }),
  };
}
