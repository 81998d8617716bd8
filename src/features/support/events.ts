/*
 * Reports to analytics what happens in the support chat: each function logs one event under a
 * fixed name, and some add a detail, such as the origin, the error message or the tooltip action.
 */
import { AppAnalytics } from '@/core/reports/analytics';

export const launchLiveChatEvent = (origin: string): void =>
  AppAnalytics.logEvent({ event: 'chat_start', origin });

export const closeLiveChatEvent = (): void => AppAnalytics.logEvent({ event: 'close_chat' });

export const liveChatBlankEvent = (): void => AppAnalytics.logEvent({ event: 'chat_blank_event' });

export const liveChatErrorEvent = (message: string): void =>
  AppAnalytics.logEvent({ event: 'chat_error_event', message });

export const checkoutLiveChatTooltipInteractionEvent = (
  action: 'close tooltip' | 'open live chat',
): void => AppAnalytics.logEvent({ event: 'checkout_live_chat_interaction', action });
