import { list, nested, nullable, type RecordOf, record } from '@/core/records/record';
import { groupOr } from '../audience/contentGroup';
import { pageModuleOf } from '../modules/moduleRecords';
import { Meta } from './base';
import { CoreImageLinkModel } from './picture';

/** A document from the content service. Its other fields are read by the module that shows it. */
export interface ContentDocument {
  _meta?: Partial<RecordOf<typeof Meta>>;
  [field: string]: unknown;
}

const ContentDocument = (sent: unknown): ContentDocument => {
  const document = sent as ContentDocument;
  return { ...document, _meta: Meta(document._meta) };
};

/** The response for one of several keys. */
export const OfferAnswer = record({
  content: nullable(ContentDocument),
  error: nullable(record({ data: nullable(record({ deliveryKey: '' })) })),
});
export type OfferAnswer = RecordOf<typeof OfferAnswer>;

export const ContentModel = record({ content: nullable(ContentDocument) });
export type ContentModel = RecordOf<typeof ContentModel>;

const slotModelSwitch = groupOr(pageModuleOf);

const SlotSource = record({ slotContent: list(ContentDocument) });

/** The modules of a slot, in order. Unknown ones are removed. */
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
