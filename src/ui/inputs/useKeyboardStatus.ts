import { useKeyboardTop } from '@/ui/screens/useKeyboardTop';

/** Whether the keyboard stands on the screen. */
export const useKeyboardStatus = (): boolean => useKeyboardTop() !== undefined;
