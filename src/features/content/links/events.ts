import { AppAnalytics } from '@/core/reports/analytics';

export const openCampaignModuleEvent = (campaign_id: string): void =>
  AppAnalytics.logEvent({ event: 'campaign_module_open', campaign_id });
