import { usePreventRemove } from '@react-navigation/native';

/** While the screen is shown, no back key or gesture removes it; the callback runs instead. */
export function useBackPrevention(callback?: () => void): void {
  usePreventRemove(true, () => callback?.());
}
