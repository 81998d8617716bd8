/*
 * Logs a tab press to analytics and reports a thrown error instead of passing it on.
 */
import { AppAnalytics } from '@/core/reports/analytics';
import { logNonFatal } from '@/core/reports/crashLogger';

export function tabPressEvent(tab_name: string): void {
  try {
    AppAnalytics.logEvent({ event: 'tab_press', tab_name });
  } catch (error) {
    logNonFatal(error, 'tabPressEvent');
  }
}
