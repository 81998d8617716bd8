import { sleep } from '@/core/sleep';
import { KeyValueStore } from '@/platform/keyValueStore';
import { isIOS } from '@/platform/os';
import { Marketing } from '@/platform/services/marketing';
import { PushMessaging } from '@/platform/services/messaging';
import { orNull } from './orNull';

const CURRENT_PUSH_TOKEN = '@PushNotifications:currentPushToken';
const RETRY_DELAY = 3000;

const getToken = () =>
  orNull('Error getting device token:', () =>
    isIOS() ? PushMessaging.getApnsToken() : PushMessaging.getToken(),
  );

/** Right after the installation, the first attempt may be too early. */
async function getTokenWithRetry(): Promise<string | null> {
  const token = await getToken();
  if (token) return token;
  await sleep(RETRY_DELAY);
  return getToken();
}

export const getStoredPushToken = () => KeyValueStore.getItem(CURRENT_PUSH_TOKEN);

/** The stored push token. If there is none, requests one, which can take seconds. */
export const getOrRequestPushToken = () =>
  orNull('[PushNotificationManager] Error getting push token:', async () => {
    const stored = await getStoredPushToken();
    if (stored) return stored;
    const permission = await PushMessaging.requestPermission();
    if (permission !== 'granted' && permission !== 'limited') return null;
    const token = await getTokenWithRetry();
    if (token) await KeyValueStore.setItem(CURRENT_PUSH_TOKEN, token);
    return token;
  });

/** Registers the phone's current push token, which replaces an older one, even if it can't be stored. */
export const fetchAndSetKlaviyoPushToken = () =>
  orNull('Error in fetchAndSetKlaviyoPushToken:', async () => {
    const token = await getTokenWithRetry();
    if (!token) return;
    await orNull('Error storing the push token:', () =>
      KeyValueStore.setItem(CURRENT_PUSH_TOKEN, token),
    );
    Marketing.setPushToken(token);
  });
