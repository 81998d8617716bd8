type Listener = (value: unknown) => void;

const listeners = new Map<string, Set<Listener>>();

/** Events within the app. Listeners are called at once, in the order in which they were added. */
export const EventBus = {
  on(name: string, listener: Listener): () => void {
    const added = listeners.get(name) ?? new Set();
    listeners.set(name, added.add(listener));
    return () => {
      added.delete(listener);
    };
  },
  emit(name: string, value?: unknown): void {
    for (const listener of [...(listeners.get(name) ?? [])]) listener(value);
  },
};
