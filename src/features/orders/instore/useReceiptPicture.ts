import { useEffect, useState } from 'react';
import { Files } from '@/platform/files';

/** Some receipt servers answer nobody else. */
const AS_BROWSER = { 'User-Agent': 'Mozilla/5.0' };

/**
 * The picture of a receipt, on the phone while the shopper looks at it; nothing until it has come, or
 * when it doesn't.
 */
export function useReceiptPicture(url: string | null): string | undefined {
  const [picture, setPicture] = useState<string>();
  useEffect(() => {
    if (!url) return;
    let isWanted = true;
    const download = Files.download(url, `receipt ${Date.now()}.png`, AS_BROWSER);
    download.then(
      (uri) => isWanted && setPicture(uri),
      (fault) => console.warn('Download failed:', fault),
    );
    return () => {
      isWanted = false;
      setPicture(undefined);
      download.then(Files.discard, () => {});
    };
  }, [url]);
  return picture;
}
