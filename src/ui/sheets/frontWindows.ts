import { createContext, type ReactNode, useEffect, useId, useSyncExternalStore } from 'react';

/** Draws something in front of each window, such as a toast. */
export const DrawInFront = createContext<((window: string) => ReactNode) | null>(null);

/** In milliseconds. A window that opens this soon after a toast counts as opened together with it. */
const TOGETHER = 500;

interface OpenWindow {
  id: string;
  openedAt: number;
  canTurn: boolean;
}

/** The windows that are open over the pages. The last one is in front. */
let windows: OpenWindow[] = [];
const listeners = new Set<() => void>();

function change(next: OpenWindow[]) {
  windows = next;
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

export const isWindowOpen = (): boolean => windows.length > 0;

/** Whether an open window rotates with the phone. */
export const useCanTurn = (): boolean =>
  useSyncExternalStore(subscribe, () => windows.some(({ canTurn }) => canTurn));

/** Registers a window while it is open. Returns its id. */
export function useWindowId(isOpen: boolean, canTurn: boolean): string {
  const id = useId();
  useEffect(() => {
    if (!isOpen) return;
    change([...windows, { id, openedAt: Date.now(), canTurn }]);
    return () => change(windows.filter((other) => other.id !== id));
  }, [id, isOpen, canTurn]);
  return id;
}

/**
 * The window that shows a message from the given time, or undefined if the page shows it. This is
 * the window that was in front at that time, so a window that opens later covers the message.
 */
export const useWindowAt = (time: number): string | undefined =>
  useSyncExternalStore(
    subscribe,
    () => windows.findLast(({ openedAt }) => openedAt <= time + TOGETHER)?.id,
  );
