import { useSyncExternalStore } from 'react';
import { Keyboard } from '@/platform/keyboard';

/**
 * The distance from the top of the window to the keyboard, or undefined while the keyboard is closed.
 * Also known to a sheet or page that opens while the keyboard is already open.
 */
export const useKeyboardTop = (): number | undefined =>
  useSyncExternalStore(Keyboard.onChange, Keyboard.top);
