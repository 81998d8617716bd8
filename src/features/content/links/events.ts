import { AppAnalytics } from '@/core/reports/analytics';

export const openCampaignModuleEvent = (campaign_id: string): void =>
  AppAnalytics.logEvent({ event: 'campaign_module_open', campaign_id });

export const moduleInteractionEvent = (
  module_id: string,
  module_type = '',
  navigated_from?: string,
): void =>
  AppAnalytics.logEvent({ event: 'module_interaction', module_id, module_type, navigated_from });

export const videoModuleInteractionEvent = (video_state_change: string): void =>
  AppAnalytics.logEvent({ event: 'video_module_interaction', video_state_change });
