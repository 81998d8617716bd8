import { list, nested, nullable, optional, type RecordOf, record } from '@/core/records/record';

/** A document of the content service, as it sends it. */
export interface ContentDocument {
  _meta?: { deliveryId?: string; deliveryKey?: string; name?: string; schema?: string };
  [field: string]: unknown;
}

export const ContentModel = record({ content: nullable<ContentDocument>() });
export type ContentModel = RecordOf<typeof ContentModel>;

export const ContentPageModel = record({
  _meta: optional<ContentDocument['_meta']>(),
  title: '',
  slots: list<ContentDocument>(),
});

export const CampaignPageModel = record({ content: nested(ContentPageModel) });
export type CampaignPageModel = RecordOf<typeof CampaignPageModel>;

export const CoreImageLinkModel = record({ defaultHost: '', endpoint: '', name: '' });
export type CoreImageLinkModel = RecordOf<typeof CoreImageLinkModel>;

const CustomPlpFilterModel = record({ toggleText: '', toggleIcon: optional(CoreImageLinkModel) });

export const PlpFilterModel = record({ slotContent: list(CustomPlpFilterModel) });
export type PlpFilterModel = RecordOf<typeof PlpFilterModel>;

export const PlpFilterResponseModel = record({ content: nested(PlpFilterModel) });
export type PlpFilterResponseModel = RecordOf<typeof PlpFilterResponseModel>;

export const GlobalSitePrefModel = record({
  bopis: optional(record({ bopisOn: true, readyForPickupMessagingOn: false, pickupReadyTime: 1 })),
  sameDay: optional(record({ sameDayDeliveryOn: false })),
  shippingMessaging: optional(record({ freeShippingThresholdUs: 7499 })),
});
export type GlobalSitePrefModel = RecordOf<typeof GlobalSitePrefModel>;

export const SettingsModel = record({ content: nested(GlobalSitePrefModel) });

export const VisaInfoModel = record({
  premierCardholderPoints: 0,
  visaCardholderPoints: 0,
  offerValue: 0,
  offerText: '',
  offerTextSpan: '',
  offerTextTerms: '',
  visaImage: optional(CoreImageLinkModel),
});
export type VisaInfoModel = RecordOf<typeof VisaInfoModel>;

export const VisaInfoSettingsModel = record({ content: nested(VisaInfoModel) });
