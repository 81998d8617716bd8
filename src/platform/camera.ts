import { Camera as System } from 'expo-camera';

export type CameraPermission = 'granted' | 'denied' | 'undetermined';

/** The permission to use the camera. */
export const Camera = {
  /** Reads the permission without asking. */
  permission: async (): Promise<CameraPermission> =>
    (await System.getCameraPermissionsAsync()).status,
  requestPermission: async (): Promise<CameraPermission> =>
    (await System.requestCameraPermissionsAsync()).status,
};
