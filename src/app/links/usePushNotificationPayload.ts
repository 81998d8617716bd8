import { useEffect, useState } from 'react';
import { sleep } from '@/core/sleep';
import { AppState } from '@/platform/appState';
import { Linking } from '@/platform/linking';

const SETTLING_TIME = 500;
const BETWEEN_READS = 1000;
const MAX_RETRIES = 5;

const readLaunchLink = () => Linking.initialUrl().catch(() => null);

/**
 * Calls `handler` with the link that launched the app, and with a new link when the app returns to
 * the foreground. The navigators handle links that arrive while the app is open.
 */
export function usePushNotificationPayload(handler: (url: string) => void): void {
  const [link, setLink] = useState<string | null>(null);

  useEffect(() => {
    let isMounted = true;
    const hold = (url: string | null) => {
      if (isMounted && url) setLink(url);
    };
    const pollLaunchLink = async () => {
      if (AppState.current() === 'active') await sleep(SETTLING_TIME);
      let url = await readLaunchLink();
      for (let retry = 0; !url && isMounted && retry < MAX_RETRIES; retry += 1) {
        await sleep(BETWEEN_READS);
        url = await readLaunchLink();
      }
      hold(url);
    };
    pollLaunchLink();

    const stopStates = AppState.onChange((state) => {
      if (state === 'active') readLaunchLink().then(hold);
    });
    return () => {
      isMounted = false;
      stopStates();
    };
  }, []);

  useEffect(() => {
    if (link) handler(link);
  }, [link, handler]);
}
