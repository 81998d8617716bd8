export type { PushMessage, PushOptions, PushPermission } from './messaging';

let isAllowed = false;

/** A browser gets no push messages, so it is not asked for leave to show them: the first request counts. */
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
