/*
 * Logs a press on a content button under its id.
 */
import { AppAnalytics } from '@/core/reports/analytics';

export const selectContentCTAButtonEvent = (id: string): void =>
  AppAnalytics.logEvent({ event: 'select_content_cta_button_event', id });
