export type { PermissionStatus, PushMessage, PushOptions } from './messaging';

/** Browsers get no push messages, so the shopper isn't asked for permission. */
export const PushMessaging: typeof import('./messaging').PushMessaging = {
  requestPermission: async () => 'granted',
  permissionStatus: async () => 'granted',
  getToken: async () => 'browser',
  getApnsToken: async () => null,
  onNewToken: () => {},
  setBackgroundHandler: () => {},
};
