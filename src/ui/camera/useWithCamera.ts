import { Camera } from '@/platform/camera';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { showCameraDisabledAlert } from './showCameraDisabledAlert';

/** Runs what needs the camera, once the shopper has allowed it and if they are still there. */
export function useWithCamera(run: () => void): () => Promise<void> {
  const whileOpen = useWhileOpen();
  return async () => {
    const permission = await Camera.permission();
    if (permission === 'denied') return showCameraDisabledAlert();
    if (permission === 'granted' || (await Camera.requestPermission()) === 'granted') {
      whileOpen(run)();
    }
  };
}
