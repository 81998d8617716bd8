import { type Context, runInContext } from 'node:vm';

// biome-ignore lint/suspicious/noExplicitAny: the arguments can be anything
type Call = (...given: any[]) => unknown;
type AppModule = Record<string, Call>;

const isPlain = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;

/** Connects the phone's native side with the app, which runs in its own `vm` context. */
export function bridgeTo(app: Context, report: (error: unknown) => void) {
  const own: typeof globalThis = runInContext('({ Array, Object, Promise, Error })', app);
  const appModules = new Map<string, () => AppModule>();
  let isCut = false;

  /** Wraps a function of the app. Errors that it throws are reported and don't stop the phone. */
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
   * Converts a native value for the app. Each context has its own `Object`, `Array`, `Promise` and
   * `Error`, so checks like `instanceof` would otherwise fail in the app.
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

  /** Calls a function of a JavaScript module that the app has registered. */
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
    /** Ignores all further callbacks, which stops the app. */
    cut() {
      isCut = true;
    },
    registerAppModule: (name: string, module: () => AppModule) => void appModules.set(name, module),
  };
}

export type Bridge = ReturnType<typeof bridgeTo>;
