import { useEffect, useState } from 'react';
import { Files } from '@/platform/files';

/** Some receipt servers answer nobody else. */
const AS_BROWSER = { 'User-Agent': 'Mozilla/5.0' };

/** The picture of a receipt, on the phone; nothing until it has come, or when it doesn't. */
export function useReceiptPicture(url: string | null, transactionId: string): string | undefined {
  const [picture, setPicture] = useState<{ url: string; uri: string }>();
  useEffect(() => {
    if (!url) return;
    let isCurrent = true;
    Files.download(url, `receipt ${transactionId}.png`, AS_BROWSER).then(
      (uri) => isCurrent && setPicture({ url, uri }),
      (fault) => console.warn('Download failed:', fault),
    );
    return () => {
      isCurrent = false;
    };
  }, [transactionId, url]);
  return picture?.url === url ? picture?.uri : undefined;
}
