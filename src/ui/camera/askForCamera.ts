import { Camera } from '@/platform/camera';
import { showCameraDisabledAlert } from './showCameraDisabledAlert';

/** Asks for camera access if needed, and returns whether the app has it. */
export async function askForCamera(): Promise<boolean> {
  const permission = await Camera.permission();
  if (permission === 'denied') showCameraDisabledAlert();
  if (permission !== 'undetermined') return permission === 'granted';
  return (await Camera.requestPermission()) === 'granted';
}
