import { logNonFatal } from '@/core/reports/crashLogger';
import { SystemAlert } from '@/platform/alerts';
import { InAppBrowser } from '@/platform/browser';
import { Linking } from '@/platform/linking';
import { handOver, showOverApp } from './handOver';
import { isOpenable, isWebLink } from './schemes';

const CANNOT_OPEN = 'Cannot open webpage';

async function openInSystem(url: string): Promise<void> {
  if (isOpenable(url) && (await Linking.canOpen(url))) {
    await handOver(url);
  } else {
    SystemAlert.show(CANNOT_OPEN);
    logNonFatal(new Error(CANNOT_OPEN));
  }
}

async function openInApp(url: string, onDone?: () => void): Promise<void> {
  if (!isWebLink(url) || !(await InAppBrowser.isAvailable())) {
    return openInSystem(url);
  }
  await showOverApp(url);
  onDone?.();
}

/**
 * Opens an address in the in-app browser ("in-app") or in another app ("external"). Returns at once
 * and never throws. `onDone` runs when the shopper closes the in-app browser.
 */
export function openLink(
  url: string,
  mode: 'in-app' | 'external' = 'external',
  onDone?: () => void,
): void {
  const opening = mode === 'in-app' ? openInApp(url, onDone) : openInSystem(url);
  opening.catch((failure) => logNonFatal(failure));
}
