import { AppAnalytics } from '@/core/reports/analytics';

export const launchLiveChatEvent = (origin: string) =>
  AppAnalytics.logEvent({ event: 'chat_start', origin });
