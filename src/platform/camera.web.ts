export type { CameraPermission } from './camera';

let isAllowed = false;

/** A page without encryption is refused by every browser, whatever the shopper wants. */
async function hasRefused(): Promise<boolean> {
  if (!window.isSecureContext) return false;
  const { state } = await navigator.permissions.query({ name: 'camera' });
  return state === 'denied';
}

/** The browser's camera is a text field: unless cameras are refused, asking for it is enough. */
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
