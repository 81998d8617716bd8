import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { askForCamera } from './askForCamera';

/** Asks for camera access if needed, then calls `run` if this screen is still open. */
export function useWithCamera(run: () => void): () => Promise<void> {
  const whileOpen = useWhileOpen();
  return async () => {
    if (await askForCamera()) whileOpen(run)();
  };
}
