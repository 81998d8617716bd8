import { NavigationContext } from '@react-navigation/native';
import { createContext, use, useSyncExternalStore } from 'react';

/** True around a page that keeps its state while something else is drawn in its place. */
export const IsPutAway = createContext(false);

/** Whether the screen around is the open one. What stands outside of all screens always is. */
export function useIsShown(): boolean {
  const navigation = use(NavigationContext);
  const isPutAway = use(IsPutAway);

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
  return isFocused && !isPutAway;
}
