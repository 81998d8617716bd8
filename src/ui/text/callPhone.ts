/*
 * Turns a phone number as written into a `tel:` address and opens it.
 */
import { logNonFatal } from '@/core/reports/crashLogger';
import { SystemAlert } from '@/platform/alerts';
import { Linking } from '@/platform/linking';

/** Opens the phone's dialer with this number. */
export async function callPhone(phoneNumber: string): Promise<void> {
  // Failures end here, in the log and an alert, so `HyperText` can call this without awaiting it.
  try {
    // `(555) 010-0100` becomes `tel:5550100100`.
    await Linking.open(`tel:${phoneNumber.replace(/\D/g, '')}`);
  } catch (failure) {
    logNonFatal(failure, 'Phone number error');
    SystemAlert.show(failure instanceof Error ? failure.message : String(failure));
  }
}
