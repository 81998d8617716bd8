export type { PermissionStatus, PushMessage, PushOptions } from './messaging';

/** A browser gets no push messages, so nobody is asked. */
export const PushMessaging: typeof import('./messaging').PushMessaging = {
  requestPermission: async () => 'granted',
  permissionStatus: async () => 'granted',
  getToken: async () => 'browser',
  getApnsToken: async () => null,
  onNewToken: () => {},
  setBackgroundHandler: () => {},
};
