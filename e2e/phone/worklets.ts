/** Answers every call, and every call on its answer. */
const anything: object = new Proxy(() => {}, {
  get: (_, key) => (key === 'then' || typeof key === 'symbol' ? undefined : anything),
  apply: () => anything,
});

const answering = (answers: Record<string, () => unknown>) =>
  new Proxy(answers, { get: (own, key: string) => own[key] ?? anything });

/** Worklets animate on a thread of their own. Here they never run, and the app doesn't wait. */
export const WORKLETS = {
  __workletsModuleProxy: answering({
    createShareable: () => ({}),
    runOnUISync: () => 0,
  }),
  __reanimatedModuleProxy: answering({ getSettledUpdates: () => [] }),
};
