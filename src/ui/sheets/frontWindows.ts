import { createContext, type ReactNode, useEffect, useId, useSyncExternalStore } from 'react';

/** What stays in front of every window, such as a toast. */
export const InFrontOfAll = createContext<ReactNode>(null);

/** The windows that are open over the pages, the front one last. */
let windows: string[] = [];
const listeners = new Set<() => void>();

function change(next: string[]) {
  windows = next;
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

export const useArePagesInFront = (): boolean =>
  useSyncExternalStore(subscribe, () => windows.length === 0);

/** Whether a window has no other one before it, while it is open. */
export function useIsFrontWindow(isOpen: boolean): boolean {
  const id = useId();
  useEffect(() => {
    if (!isOpen) return;
    change([...windows, id]);
    return () => change(windows.filter((other) => other !== id));
  }, [id, isOpen]);
  return useSyncExternalStore(subscribe, () => windows.at(-1) === id);
}
