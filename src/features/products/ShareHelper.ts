import { EnvironmentConfig } from '@/core/config/environment';
import { AppAnalytics } from '@/core/reports/analytics';
import { logNonFatal } from '@/core/reports/crashLogger';
import { Share } from '@/platform/share';

/** The address of a product or variant on the web site. */
export const productAddress = (id: string): string =>
  `${EnvironmentConfig.QUORVEL_SITE_URL}p/${encodeURIComponent(id)}/`;

export const shareProductEvent = (product_id: string): void =>
  AppAnalytics.logEvent({ event: 'share_product', product_id });

export const ShareHelper = {
  /** Opens the phone's share sheet, and resolves when it has closed. */
  async product(message: string): Promise<void> {
    try {
      await Share.text(message);
    } catch (error) {
      logNonFatal(error, 'Share.product');
    }
  },
};
