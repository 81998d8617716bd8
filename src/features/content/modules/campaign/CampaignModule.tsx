import type { CampaignModuleModel } from './model';

export const CampaignModule = (_: { module: CampaignModuleModel }) => null;
