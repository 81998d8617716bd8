import * as System from 'expo-screen-capture';

/** Screenshots and recordings of the app: one switch, the last call counts. */
export const ScreenCapture = {
  prevent: (): Promise<void> => System.preventScreenCaptureAsync(),
  allow: (): Promise<void> => System.allowScreenCaptureAsync(),
};
