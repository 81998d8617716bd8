import { isOwnLink, isSecureLink, isWebLink } from '@/core/links/schemes';
import { logNonFatal } from '@/core/reports/crashLogger';
import { Linking } from '@/platform/linking';
import type { PushMessage } from '@/platform/services/messaging';

/**
 * Opens the link of a message that arrived while the app was in the background. Android doesn't call
 * this, because the marketing service shows the messages there. See `native/pushService.ts`.
 */
export async function backgroundMessageHandler({ data }: PushMessage): Promise<void> {
  try {
    const url = data?.url;
    if (typeof url !== 'string' || !isOwnLink(url)) return;
    if (isWebLink(url) && !isSecureLink(url)) return;
    if (await Linking.canOpen(url)) await Linking.open(url);
  } catch (error) {
    logNonFatal(error, 'backgroundMessageHandler');
  }
}
