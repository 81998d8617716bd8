import { useEffect, useRef, useState } from 'react';
import { EventBus } from './eventBus';
import { preloadPicture } from './preloadPicture';

/**
 * Whether a picture has failed to load. It is requested once more at once, and again with each
 * refresh of the page. This happens out of sight, so that nothing flashes if it is still missing.
 */
export function useLostPicture(uri: string | undefined) {
  const [lostUri, setLostUri] = useState<string>();
  const isLost = uri !== undefined && uri === lostUri;
  const retriedUri = useRef<string>(undefined);
  useEffect(() => {
    if (!isLost) return;
    const finish = (isBack: boolean) => {
      if (isBack) setLostUri(undefined);
    };
    // A damaged file can be loaded, but fails again when it is drawn. Don't repeat that forever.
    if (retriedUri.current !== uri) preloadPicture(uri).then(finish);
    retriedUri.current = uri;
    return EventBus.on('data:outdated', async () => {
      // Browsers let the first attempt wait for an older request, which may still fail.
      finish((await preloadPicture(uri)) || (await preloadPicture(uri)));
    });
  }, [isLost, uri]);
  return { isLost, noteLoss: () => setLostUri(uri) };
}
