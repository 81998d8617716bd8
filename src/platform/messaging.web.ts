export type { PermissionStatus, PushMessage, PushOptions } from './messaging';

let isAllowed = false;

/** A browser gets no push messages, so nobody is asked: the first request counts as allowed. */
export const PushMessaging: typeof import('./messaging').PushMessaging = {
  async requestPermission() {
    isAllowed = true;
    return 'granted';
  },
  permissionStatus: async () => (isAllowed ? 'granted' : 'denied'),
  getToken: async () => 'browser',
  getApnsToken: async () => null,
  setBackgroundHandler: () => {},
};
