import { useEffect, useState } from 'react';
import { Files } from '@/platform/files';

/** Some receipt servers only respond to browsers. */
const BROWSER_HEADERS = { 'User-Agent': 'Mozilla/5.0' };

/**
 * Downloads a receipt's picture to the phone, and deletes it when the component unmounts. Returns
 * undefined until the download has finished, and if it fails.
 */
export function useReceiptPicture(url: string | null): string | undefined {
  const [picture, setPicture] = useState<string>();
  useEffect(() => {
    if (!url) return;
    let isWanted = true;
    const download = Files.download(url, `receipt ${Date.now()}.png`, BROWSER_HEADERS);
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
