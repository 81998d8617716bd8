import { openAppInStore } from '@/core/links/openAppInStore';
import { logNonFatal } from '@/core/reports/crashLogger';
import { StoreReview } from '@/platform/storeReview';

/** Asks for a rating inside the app, or on the app's page in the store where that can't be done. */
export async function storeRatingReviewPrompt(): Promise<void> {
  try {
    if (await StoreReview.canAsk()) return await StoreReview.ask();
  } catch (fault) {
    logNonFatal(fault, 'storeRatingReviewPrompt');
  }
  await openAppInStore();
}
