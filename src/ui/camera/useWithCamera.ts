import { Camera } from '@/platform/camera';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { showCameraDisabledAlert } from './showCameraDisabledAlert';

/** Asks for camera access if needed, then calls `run` if this screen is still open. */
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
