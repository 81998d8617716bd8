import { useState } from 'react';
import { isOwnLink } from '@/core/links/schemes';
import { Linking } from '@/platform/linking';

function linkOpener() {
  let hasOpened = false;
  return (url?: string | null): void => {
    if (!url || hasOpened || !isOwnLink(url)) return;
    hasOpened = true;
    Linking.open(url).catch(() => {
      hasOpened = false;
    });
  };
}

/**
 * Hands one launch or push link to the phone, which brings it back as a link to this app or opens
 * it elsewhere. After the first that was opened, others are left alone.
 */
export const useLinkOpener = () => useState(linkOpener)[0];
