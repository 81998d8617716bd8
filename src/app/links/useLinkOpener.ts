import { useCallback, useRef } from 'react';
import { isOwnLink } from '@/core/links/schemes';
import { Linking } from '@/platform/linking';

/**
 * Hands one launch or push link to the phone, which brings it back as a link to this app or opens
 * it elsewhere. After the first that was opened, others are left alone.
 */
export function useLinkOpener(): (url?: string | null) => void {
  const hasOpened = useRef(false);
  return useCallback((url) => {
    if (!url || hasOpened.current || !isOwnLink(url)) return;
    hasOpened.current = true;
    Linking.open(url).catch(() => {
      hasOpened.current = false;
    });
  }, []);
}
