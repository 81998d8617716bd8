import { type Context, runInContext } from 'node:vm';
import type { Bridge } from './bridge';
import type { Clock } from './clock';
import { makeEngine } from './engine';
import type { Screen } from './screen';
import type { Props, View } from './view';

/** Returns a packed value for one of the two engines, which are named by their global objects. */
// biome-ignore lint/suspicious/noExplicitAny: worklets pass on anything
type Unpack = (engine: Context) => any;

/** Stands for a value on its way from one engine to the other. */
type Packed = object;
type PackedProps = Record<string, Packed>;

/**
 * Worklets are functions with which libraries animate views. They run on the thread that draws, in a
 * JavaScript engine of their own. Values are packed before they pass from one engine to the other.
 */
export function makeWorklets(
  app: Context,
  { callback }: Bridge,
  { animate }: Screen,
  { functions: timers }: Clock,
) {
  const drawing = makeEngine();
  const unpackers = new WeakMap<Packed, Unpack>();
  const own = new Map(
    [app, drawing].map((engine) => [engine, runInContext('({ Array, Object })', engine)]),
  );

  function pack(unpack: Unpack, packed: Packed = { __serializableRef: true }) {
    unpackers.set(packed, unpack);
    return packed;
  }
  const unpack = (packed: Packed | undefined, engine: Context) =>
    packed && unpackers.get(packed)?.(engine);

  const packValue = (value?: unknown) => pack(() => value);

  const packArray = (items: Packed[]) =>
    pack((engine) => own.get(engine).Array.from(items, (item: Packed) => unpack(item, engine)));

  const packObject = (props: PackedProps) =>
    pack((engine) => {
      const entries = Object.entries(props).map(([name, one]) => [name, unpack(one, engine)]);
      return own.get(engine).Object.fromEntries(entries);
    });

  /** Makes the value when an engine first needs it, and returns the same one from then on. */
  function packOnce(make: Unpack) {
    const made = new Map<Context, unknown>();
    return pack((engine) => {
      if (!made.has(engine)) made.set(engine, make(engine));
      return made.get(engine);
    });
  }
  /** The library itself turns these properties into a worklet, or into what a worklet returns. */
  const packCode = (props: PackedProps) => {
    const packed = packObject(props);
    return packOnce((engine) => engine.__valueUnpacker(unpack(packed, engine)));
  };

  /** A worklet can't call a function of the app, but it can schedule the call. */
  function packFunction(call: unknown) {
    const unpackFunction: Unpack = (engine) =>
      engine === app ? call : pack(unpackFunction, engine.__remoteFunctionUnpacker());
    return pack(unpackFunction);
  }

  const packers = {
    createSerializableArray: packArray,
    createSerializableBoolean: packValue,
    createSerializableHostObject: packValue,
    createSerializableInitializer: packCode,
    createSerializableNull: () => packValue(null),
    createSerializableNumber: packValue,
    createSerializableObject: packObject,
    createSerializableString: packValue,
    createSerializableUndefined: () => packValue(),
  };

  const runNow = (worklet: Packed) => unpack(unpack(worklet, drawing)(), app);

  /** The thread that draws does one thing after the other, so it can be late. */
  const scheduled: (() => void)[] = [];
  timers.setInterval(() => scheduled.shift()?.(), 0);
  let framesSinceMove = 0;

  const moduleForApp = {
    ...packers,
    createSerializableNonWorkletFunction: packFunction,
    createSerializableRegExp: (pattern: string, flags: string) =>
      packValue(new RegExp(pattern, flags)),
    createSerializableSet: (items: Packed[]) =>
      pack((engine) => new Set(items.map((item) => unpack(item, engine)))),
    createSerializableWorklet: packCode,
    createShareable: (_engineId: number, value: Packed, _isSync: boolean, decorate: Packed) =>
      packOnce((engine) =>
        engine.__shareableHostUnpacker(unpack(value, engine), unpack(decorate, engine)),
      ),
    /** Gets the code of several functions. The file and the source map of each follow it. */
    loadUnpackers: (...codes: string[]) =>
      codes
        .filter((_, index) => index % 3 === 0)
        .forEach((code) => void runInContext(`(${code})()`, drawing)),
    runOnUISync: runNow,
    runOnRuntimeSyncWithId: (_engineId: number, worklet: Packed) => runNow(worklet),
    scheduleOnUI: (worklets: Packed) =>
      scheduled.push(() => {
        for (const worklet of unpack(worklets, drawing)) callback(worklet)();
        callback(drawing.__callMicrotasks)();
      }),
    setDynamicFeatureFlag() {},
  };

  Object.assign(drawing, {
    ...Object.fromEntries(Object.entries(packers).map(([name, make]) => [`_${name}`, make])),
    global: drawing,
    performance,
    __RUNTIME_KIND: 2,
    __nativeRequestAnimationFrame: (draw: (time: number) => void) =>
      timers.requestAnimationFrame((time: number) => {
        framesSinceMove += 1;
        callback(draw)(time);
      }),
    __workletsModuleProxy: {
      scheduleOnRN: (call: Packed, given?: Packed) =>
        setImmediate(callback(() => unpack(call, app)(...(unpack(given, app) ?? [])))),
    },
    _getAnimationTimestamp: () => performance.now(),
    _maybeFlushUIUpdatesQueue() {},
    _updateProps(changes: { shadowNodeWrapper: View; updates: Props }[]) {
      framesSinceMove = 0;
      animate(changes.map(({ shadowNodeWrapper: view, updates: props }) => ({ view, props })));
    },
  });

  return {
    /** Whether nothing has moved for a while. */
    areStill: () => framesSinceMove > 50,
    globals: { __reanimatedModuleProxy: new Proxy({}, { get: () => () => {} }) },
    modules: {
      WorkletsModule: {
        installTurboModule() {
          app.__workletsModuleProxy = moduleForApp;
        },
        start() {},
      },
    },
  };
}
