import type { CenteredCampaignModel } from './model';

export const CenteredCampaign = (_: { module: CenteredCampaignModel }) => null;
