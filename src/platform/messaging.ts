// biome-ignore lint/correctness/useReactNativePlatformComponents: only the Android branches ask it
import { PermissionsAndroid, Platform } from 'react-native';
import { firebaseService } from './firebase';

const messaging = firebaseService('Push messaging', () => {
  const library: typeof import('@react-native-firebase/messaging') = require('@react-native-firebase/messaging');
  return { ...library, push: library.getMessaging() };
});

/** "limited": allowed without sound or banner. "blocked": refused, and the phone won't ask again. */
export type PushPermission = 'granted' | 'limited' | 'denied' | 'blocked' | 'unavailable';
export type PushOptions = {
  alert?: boolean;
  sound?: boolean;
  badge?: boolean;
  provisional?: boolean;
};
export type PushMessage = { data?: Record<string, unknown> };

const POST_NOTIFICATIONS = PermissionsAndroid.PERMISSIONS.POST_NOTIFICATIONS;
const FIRST_ANDROID_THAT_ASKS = 33;

const asksOnAndroid = () => Number(Platform.Version) >= FIRST_ANDROID_THAT_ASKS;

function permissionOf(status: number | undefined): PushPermission {
  const service = messaging();
  if (!service || status === undefined) return 'unavailable';
  const { AUTHORIZED, PROVISIONAL, EPHEMERAL, DENIED } = service.AuthorizationStatus;
  if (status === AUTHORIZED) return 'granted';
  if (status === PROVISIONAL || status === EPHEMERAL) return 'limited';
  return status === DENIED ? 'blocked' : 'denied';
}

/** Messages that the retailer sends to this phone, and the shopper's leave to show them. */
export const PushMessaging = {
  async requestPermission(options: PushOptions = {}): Promise<PushPermission> {
    if (Platform.OS === 'android') {
      if (!asksOnAndroid()) return 'granted';
      const answer = await PermissionsAndroid.request(POST_NOTIFICATIONS);
      return answer === 'never_ask_again' ? 'blocked' : answer;
    }
    const service = messaging();
    return permissionOf(await service?.requestPermission(service.push, options));
  },
  async permissionStatus(): Promise<PushPermission> {
    if (Platform.OS === 'android') {
      const isGranted = !asksOnAndroid() || (await PermissionsAndroid.check(POST_NOTIFICATIONS));
      return isGranted ? 'granted' : 'denied';
    }
    const service = messaging();
    return permissionOf(await service?.hasPermission(service.push));
  },
  /** The address of this phone at the push service. */
  async getToken(): Promise<string | null> {
    const service = messaging();
    return service ? service.getToken(service.push) : null;
  },
  /** The same at Apple's service, which only an iPhone has. */
  async getApnsToken(): Promise<string | null> {
    const service = messaging();
    return service ? service.getAPNSToken(service.push) : null;
  },
  setBackgroundHandler(handler: (message: PushMessage) => Promise<void>): void {
    const service = messaging();
    service?.setBackgroundMessageHandler(service.push, handler);
  },
};
