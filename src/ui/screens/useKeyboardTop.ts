import { useSyncExternalStore } from 'react';
import { Keyboard } from '@/platform/keyboard';

/**
 * How far down the window the keyboard begins, while it is shown. Also known to a sheet or a page
 * that comes while the keyboard is open.
 */
export const useKeyboardTop = (): number | undefined =>
  useSyncExternalStore(Keyboard.onChange, Keyboard.top);
