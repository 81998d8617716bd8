/** Accepts any call and has any property. All of them return the same object again. */
const anything: object = new Proxy(() => {}, {
  get: (_, key) => (key === 'then' || typeof key === 'symbol' ? undefined : anything),
  apply: () => anything,
});

const answering = (answers: Record<string, () => unknown>) =>
  new Proxy(answers, { get: (own, key: string) => own[key] ?? anything });

/** Worklets run animations on a separate thread. Here they never run, and the app doesn't wait. */
export const WORKLETS = {
  __workletsModuleProxy: answering({
    createShareable: () => ({}),
    runOnUISync: () => 0,
  }),
  __reanimatedModuleProxy: answering({ getSettledUpdates: () => [] }),
};
