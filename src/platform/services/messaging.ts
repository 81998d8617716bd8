import { firebaseService } from './firebase';

const messaging = firebaseService('Push messaging', () => {
  const library: typeof import('@react-native-firebase/messaging') = require('@react-native-firebase/messaging');
  return { ...library, push: library.getMessaging() };
});

type Service = NonNullable<ReturnType<typeof messaging>>;

/** "limited": allowed, but silent. "blocked": denied, and the phone won't ask again. */
export type PermissionStatus = 'granted' | 'limited' | 'denied' | 'blocked' | 'unavailable';
export type PushOptions = { provisional?: boolean };
export type PushMessage = { data?: Record<string, unknown> };

async function permission(ask: (service: Service) => Promise<number>): Promise<PermissionStatus> {
  const service = messaging();
  if (!service) return 'unavailable';
  const { AUTHORIZED, DENIED, NOT_DETERMINED } = service.AuthorizationStatus;
  const status = await ask(service);
  if (status === AUTHORIZED) return 'granted';
  if (status === DENIED) return 'blocked';
  return status === NOT_DETERMINED ? 'denied' : 'limited';
}

/** Push messages from the retailer. */
export const PushMessaging = {
  /** Asks for permission to show alerts and badges and to play sounds. */
  requestPermission: (options: PushOptions = {}): Promise<PermissionStatus> =>
    permission(({ push, requestPermission }) => requestPermission(push, options)),
  permissionStatus: (): Promise<PermissionStatus> =>
    permission(({ push, hasPermission }) => hasPermission(push)),
  /** The token of this phone at the push service. */
  async getToken(): Promise<string | null> {
    const service = messaging();
    return service ? service.getToken(service.push) : null;
  },
  /** The token of this phone at Apple's push service. iOS only. */
  async getApnsToken(): Promise<string | null> {
    const service = messaging();
    return service ? service.getAPNSToken(service.push) : null;
  },
  /** Calls the listener when the phone gets a new token. */
  onNewToken(listener: () => void): void {
    const service = messaging();
    service?.onTokenRefresh(service.push, listener);
  },
  setBackgroundHandler(handler: (message: PushMessage) => Promise<void>): void {
    const service = messaging();
    service?.setBackgroundMessageHandler(service.push, handler);
  },
};
