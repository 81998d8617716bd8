export type { CameraPermission } from './camera';

let isAllowed = false;

/** Without HTTPS, browsers refuse the camera to every page, whatever the shopper has chosen. */
async function hasRefused(): Promise<boolean> {
  if (!window.isSecureContext) return false;
  const { state } = await navigator.permissions.query({ name: 'camera' });
  return state === 'denied';
}

/** The camera is only a text field here, so it is allowed unless the shopper has blocked cameras. */
export const Camera: typeof import('./camera').Camera = {
  async permission() {
    if (await hasRefused()) return 'denied';
    return isAllowed ? 'granted' : 'undetermined';
  },
  async requestPermission() {
    isAllowed = !(await hasRefused());
    return isAllowed ? 'granted' : 'denied';
  },
};
