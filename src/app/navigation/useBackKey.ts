import type { NavigationContainerRefWithCurrent } from '@react-navigation/native';
import { useEffect } from 'react';
import { onBackKey } from '@/platform/backKey';

/** In a browser, Escape is the phone's back key. */
export function useBackKey(navigation: NavigationContainerRefWithCurrent<object>): void {
  useEffect(
    () =>
      onBackKey(() => {
        if (navigation.isReady() && navigation.canGoBack()) navigation.goBack();
      }),
    [navigation],
  );
}
