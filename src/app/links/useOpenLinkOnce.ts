import { useState } from 'react';
import { deepLinkPrefixes } from '@/core/config/environment';
import { handOver } from '@/core/links/handOver';
import { APP_SCHEME, isOwnLink } from '@/core/links/schemes';
import { hasScreen } from './linkConfig';

/**
 * Converts a web address to the app's own scheme if the app has a screen for it. The phone might open
 * a web address in a browser, or ask the shopper which app to use.
 */
function inOwnScheme(url: string): string {
  const prefix = deepLinkPrefixes.find((start) => url.startsWith(start));
  const path = prefix && url.slice(prefix.length);
  return path !== undefined && hasScreen(path) ? `${APP_SCHEME}://${path}` : url;
}

function linkOpener() {
  let hasOpened = false;
  return (url?: string | null): void => {
    if (!url || hasOpened || !isOwnLink(url)) return;
    hasOpened = true;
    handOver(inOwnScheme(url)).catch(() => {
      hasOpened = false;
    });
  };
}

/**
 * Returns a function that opens a link from a launch or a push message. The phone sends the link
 * back to this app. After one link has been opened, all others are ignored.
 */
export const useOpenLinkOnce = () => useState(linkOpener)[0];
