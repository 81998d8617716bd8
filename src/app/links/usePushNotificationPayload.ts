import { useEffect } from 'react';
import { sleep } from '@/core/sleep';
import { AppState } from '@/platform/appState';
import { Linking } from '@/platform/linking';

const SETTLING_TIME = 500;
const BETWEEN_READS = 1000;
const MAX_READS = 6;

/**
 * Calls `handler` with the link that launched the app. The navigators handle links that arrive
 * while the app is running.
 */
export function usePushNotificationPayload(handler: (url: string) => void): void {
  useEffect(() => {
    let isMounted = true;
    const passOnLaunchLink = async () => {
      if (AppState.current() === 'active') await sleep(SETTLING_TIME);
      for (let read = 1; isMounted && read <= MAX_READS; read += 1) {
        const url = Linking.takeLink();
        if (url) return handler(url);
        await sleep(BETWEEN_READS);
      }
    };
    passOnLaunchLink();
    return () => {
      isMounted = false;
    };
  }, [handler]);
}
