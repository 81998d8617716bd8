import { NavigationContext } from '@react-navigation/native';
import { createContext, use, useSyncExternalStore } from 'react';

/** True for a page that stays mounted while something else is drawn in its place. */
export const IsHidden = createContext(false);

/** Whether the surrounding screen is visible. Always true outside of all screens. */
export function useIsShown(): boolean {
  const navigation = use(NavigationContext);
  const isHidden = use(IsHidden);

  function subscribe(onChange: () => void) {
    const stops = [
      navigation?.addListener('focus', onChange),
      navigation?.addListener('blur', onChange),
    ];
    return () => {
      for (const stop of stops) stop?.();
    };
  }
  const isFocused = useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true);
  return isFocused && !isHidden;
}
