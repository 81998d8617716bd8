import { list, nested, nullable, type RecordOf, record } from '@/core/records/record';
import { groupOr } from '../audience/contentGroup';
import { pageModuleOf } from '../modules/moduleRecords';
import { CoreImageLinkModel } from '../parts/picture';

/** A document of the content service, as it sends it. */
export interface ContentDocument {
  _meta?: { deliveryId?: string; deliveryKey?: string; name?: string; schema?: string };
  [field: string]: unknown;
}

/** What the content service has for one of many keys. */
export interface OfferAnswer {
  content?: ContentDocument | null;
  error?: { data?: { deliveryKey?: string } | null } | null;
}

export const ContentModel = record({ content: nullable<ContentDocument>() });
export type ContentModel = RecordOf<typeof ContentModel>;

const slotModelSwitch = groupOr(pageModuleOf);

const SlotSource = record({ slotContent: list<ContentDocument>() });

/** The pieces of a slot that the app can draw, in their order. */
const SlotModel = (source: unknown) => ({
  slotContent: SlotSource(source)
    .slotContent.map(slotModelSwitch)
    .filter((module) => module !== undefined),
});

export const ContentPageModel = record({ slots: list(SlotModel) });
export type ContentPageModel = RecordOf<typeof ContentPageModel>;

export const CampaignPageModel = record({ content: nullable(ContentPageModel) });

const CustomPlpFilterModel = record({
  toggleText: '',
  toggleIcon: nested(CoreImageLinkModel),
});

const PlpFilterModel = record({ slotContent: list(CustomPlpFilterModel) });
export type PlpFilterModel = RecordOf<typeof PlpFilterModel>;

export const PlpFilterResponseModel = record({ content: nested(PlpFilterModel) });
