import { useEffect, useState } from 'react';
import { EventBus } from './eventBus';
import { preloadPicture } from './preloadPicture';

/**
 * Whether a picture has failed to load. Each refresh of the page requests it once more, out of
 * sight, so that nothing flashes if it is still missing.
 */
export function useLostPicture(uri: string | undefined) {
  const [lostUri, setLostUri] = useState<string>();
  const isLost = uri !== undefined && uri === lostUri;
  useEffect(() => {
    if (!isLost) return;
    return EventBus.on('data:outdated', async () => {
      if (await preloadPicture(uri)) setLostUri(undefined);
    });
  }, [isLost, uri]);
  return { isLost, noteLoss: () => setLostUri(uri) };
}
