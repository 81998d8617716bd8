export type { CameraPermission } from './camera';

let isAllowed = false;

/** The browser's camera is a text field, so the first request counts as allowed. */
export const Camera: typeof import('./camera').Camera = {
  permission: async () => (isAllowed ? 'granted' : 'undetermined'),
  async requestPermission() {
    isAllowed = true;
    return 'granted';
  },
};
