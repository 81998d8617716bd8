import { Camera as System } from 'expo-camera';

export type CameraPermission = 'granted' | 'denied' | 'undetermined';

/** The permission to use the camera. */
export const Camera = {
  /**
   * Call this when the shopper wants to use the camera, because it may have to ask. "undetermined"
   * means that the phone would ask, and "denied" that only its settings can help.
   */
  async permission(): Promise<CameraPermission> {
    const { status, canAskAgain } = await System.getCameraPermissionsAsync();
    if (status !== 'denied') return status;
    // Android asks again after "Only this time" and after a single refusal.
    if (canAskAgain) return 'undetermined';
    // Expo can't tell a final refusal from a dismissed question. A new request can: after a final
    // refusal, the phone denies it without asking.
    return Camera.requestPermission();
  },
  requestPermission: async (): Promise<CameraPermission> =>
    (await System.requestCameraPermissionsAsync()).status,
};
