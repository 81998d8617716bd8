import { ExternalLinks } from '@/core/config/externalLinks';
import { logNonFatal } from '@/core/reports/crashLogger';
import { Linking } from '@/platform/linking';
import { isIOS } from '@/platform/os';

/** Opens this app's page in the phone's app store. */
export async function openAppInStore(): Promise<void> {
  const { iosPlatformStoreUrl, androidPlatformStoreUrl } = ExternalLinks;
  try {
    await Linking.open(isIOS() ? iosPlatformStoreUrl : androidPlatformStoreUrl);
  } catch (fault) {
    logNonFatal(fault, 'openAppInStore');
  }
}
