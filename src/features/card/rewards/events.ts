import { AppAnalytics } from '@/core/reports/analytics';

export const walletEnableDigitalRewardsEvent = (): void =>
  AppAnalytics.logEvent({ event: 'wallet_enable_digital_rewards' });
