import * as System from 'expo-screen-capture';

/** Blocks or allows screenshots and recordings of the whole app. The last call counts. */
export const ScreenCapture = {
  prevent: (): Promise<void> => System.preventScreenCaptureAsync(),
  allow: (): Promise<void> => System.allowScreenCaptureAsync(),
};
