import { NavigationContext } from '@react-navigation/native';
import { use, useSyncExternalStore } from 'react';

/** Whether the screen around is the open one. What stands outside of all screens always is. */
export function useIsShown(): boolean {
  const navigation = use(NavigationContext);

  function subscribe(onChange: () => void) {
    const stops = [
      navigation?.addListener('focus', onChange),
      navigation?.addListener('blur', onChange),
    ];
    return () => {
      for (const stop of stops) stop?.();
    };
  }
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true);
}
