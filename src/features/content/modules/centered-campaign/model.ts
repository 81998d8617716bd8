/*
 * Describes the data of a centered campaign, with defaults for its paddings and the style of its
 * buttons.
 */
import { list, nested, type RecordOf, record } from '@/core/records/record';
import { baseModule } from '../../documents/base';
import { ModuleBackgroundModel } from '../parts/background';
import { CtaModel } from '../parts/cta';
import { ModuleTextModel } from '../parts/message';

/**
 * Because both start from 20, the component's own fallback only applies to a falsy value such as
 * 0.
 */
const MessagePaddingModel = record({ paddingTop: 20, paddingBottom: 20 });

export const CenteredCampaignModel = record({
  ...baseModule,
  background: nested(ModuleBackgroundModel),
  message: nested(ModuleTextModel),
  messagePadding: nested(MessagePaddingModel),
  showAsLinks: false,
  ctas: list(CtaModel),
});
export type CenteredCampaignModel = RecordOf<typeof CenteredCampaignModel>;
