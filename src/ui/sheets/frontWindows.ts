import { createContext, type ReactNode, useEffect, useId, useSyncExternalStore } from 'react';

/** Draws what may stand in front of a window, such as a toast. */
export const DrawInFront = createContext<((window: string) => ReactNode) | null>(null);

/** In milliseconds. A window that opens this soon after a toast was opened with it. */
const TOGETHER = 500;

interface OpenWindow {
  id: string;
  openedAt: number;
  canTurn: boolean;
}

/** The windows that are open over the pages, the front one last. */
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

/** Whether a window is open that shows more when the phone is turned. */
export const useCanTurn = (): boolean =>
  useSyncExternalStore(subscribe, () => windows.some(({ canTurn }) => canTurn));

/** The id of a window, which counts as one in front of the pages while it is open. */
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
 * The window to show a message in, or undefined for the pages: the front one of those that were open
 * when the message came. A window that the shopper opens later covers the message.
 */
export const useWindowAt = (time: number): string | undefined =>
  useSyncExternalStore(
    subscribe,
    () => windows.findLast(({ openedAt }) => openedAt <= time + TOGETHER)?.id,
  );
