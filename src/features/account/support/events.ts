/*
 * Reports to analytics where a chat was started and how the checkout tooltip was used.
 */
import { AppAnalytics } from '@/core/reports/analytics';

export const launchLiveChatEvent = (origin: string) =>
  AppAnalytics.logEvent({ event: 'chat_start', origin });

export const checkoutLiveChatTooltipInteractionEvent = (
  action: 'close tooltip' | 'open live chat',
) => AppAnalytics.logEvent({ event: 'checkout_live_chat_interaction', action });
