import { useState } from 'react';
import { deepLinkPrefixes } from '@/core/config/environment';
import { APP_SCHEME, isOwnLink } from '@/core/links/schemes';
import { Linking } from '@/platform/linking';

/**
 * The same link in the app's own scheme. A web address might lead to a browser, or the phone might ask
 * the shopper once more which app to open.
 */
function inOwnScheme(url: string): string {
  const prefix = deepLinkPrefixes.find((start) => url.startsWith(start));
  return prefix ? `${APP_SCHEME}://${url.slice(prefix.length)}` : url;
}

function linkOpener() {
  let hasOpened = false;
  return (url?: string | null): void => {
    if (!url || hasOpened || !isOwnLink(url)) return;
    hasOpened = true;
    Linking.open(inOwnScheme(url)).catch(() => {
      hasOpened = false;
    });
  };
}

/**
 * Hands one launch or push link to the phone, which brings it back as a link to this app. Once one has
 * been opened, others are ignored.
 */
export const useLinkOpener = () => useState(linkOpener)[0];
