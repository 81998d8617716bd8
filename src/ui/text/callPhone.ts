import { logNonFatal } from '@/core/reports/crashLogger';
import { SystemAlert } from '@/platform/alerts';
import { Linking } from '@/platform/linking';

/** Hands the number to the phone's dialler. */
export async function callPhone(phoneNumber: string): Promise<void> {
  try {
    await Linking.open(`tel:${phoneNumber.replace(/\D/g, '')}`);
  } catch (failure) {
    logNonFatal(failure, 'Phone number error');
    SystemAlert.show(failure instanceof Error ? failure.message : String(failure));
  }
}
