import { type Context, runInContext } from 'node:vm';

// biome-ignore lint/suspicious/noExplicitAny: the two sides agree on what they give each other
type Call = (...given: any[]) => unknown;
type AppModule = Record<string, Call>;

const isPlain = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;

/** Joins the native side of a phone with the app, which runs in a context of its own. */
export function bridgeTo(app: Context, report: (error: unknown) => void) {
  const own: typeof globalThis = runInContext('({ Array, Object, Promise, Error })', app);
  const appModules = new Map<string, () => AppModule>();
  let isCut = false;

  /** A function of the app. If it throws, the error is reported and the phone goes on. */
  const callback =
    (call: Call): Call =>
    (...given) => {
      if (isCut) return undefined;
      try {
        return call(...given.map(give));
      } catch (error) {
        report(error);
      }
    };

  const nativeFunction =
    (call: Call): Call =>
    (...given) =>
      give(call(...given.map((one) => (typeof one === 'function' ? callback(one) : one))));

  const nativePromise = (promise: Promise<unknown>) =>
    new own.Promise((resolve, reject) => {
      promise.then(callback(resolve), ({ message, code }) => {
        callback(reject)(Object.assign(new own.Error(message), { code }));
      });
    });

  /**
   * Turns a native value into one of the app's. Without this, `instanceof` and the like would fail
   * in the app, because each context has its own `Object`, `Array`, `Promise` and `Error`.
   */
  function give(value: unknown): unknown {
    if (typeof value === 'function') {
      return String(value).startsWith('class') ? value : nativeFunction(value as Call);
    }
    if (value instanceof Promise) return nativePromise(value);
    if (Array.isArray(value)) return own.Array.from(value, give);
    if (!isPlain(value)) return value;
    return own.Object.fromEntries(Object.entries(value).map(([name, one]) => [name, give(one)]));
  }

  /** Calls a function of a module that the app has registered for the native side. */
  function call(moduleName: string, name: string, ...given: unknown[]) {
    const module = appModules.get(moduleName);
    callback((...args) => module?.()[name]?.(...args))(...given);
  }

  return {
    give,
    callback,
    call,
    emit: (event: string, details?: unknown) =>
      call('RCTDeviceEventEmitter', 'emit', event, details),
    /** From now on the app hears nothing, and so does nothing any more. */
    cut() {
      isCut = true;
    },
    registerAppModule: (name: string, module: () => AppModule) => void appModules.set(name, module),
  };
}

export type Bridge = ReturnType<typeof bridgeTo>;
