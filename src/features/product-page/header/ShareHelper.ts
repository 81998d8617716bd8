import { logNonFatal } from '@/core/reports/crashLogger';
import { Share } from '@/platform/share';

export const ShareHelper = {
  /** Opens the phone's share sheet, and ends when it has closed. */
  async product(message: string): Promise<void> {
    try {
      await Share.text(message);
    } catch (error) {
      logNonFatal(error, 'Share.product');
    }
  },
};
