import { openAppInStore } from '@/core/links/openAppInStore';
import { logNonFatal } from '@/core/reports/crashLogger';
import { StoreReview } from '@/platform/storeReview';

/** Asks for a rating in the app. If that isn't possible, opens the app's page in the app store. */
export async function storeRatingReviewPrompt(): Promise<void> {
  try {
    if (await StoreReview.canAsk()) return await StoreReview.ask();
  } catch (fault) {
    logNonFatal(fault, 'storeRatingReviewPrompt');
  }
  await openAppInStore();
}
