import { useKeyboardTop } from '@/ui/screens/useKeyboardTop';

/** Whether the keyboard is open. */
export const useKeyboardStatus = (): boolean => useKeyboardTop() !== undefined;
