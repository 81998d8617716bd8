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
 * Opens an address over the app ("in-app") or with whichever app of the phone handles it. It
 * returns at once, and no failure reaches the caller. `onDone` runs when the shopper has closed
 * the page that was shown over the app.
 */
export function openLink(url: string, mode = 'external', onDone?: () => void): void {
  const opening = mode === 'in-app' ? openInApp(url, onDone) : openInSystem(url);
  opening.catch((failure) => logNonFatal(failure));
}
