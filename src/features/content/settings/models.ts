/*
 * Describes the two settings documents and the default value of each field. Each model is a
 * constant and a type with the same name, so one import serves for both building and typing.
 */
import { nested, optional, type RecordOf, record } from '@/core/records/record';
import { CoreImageLinkModel } from '../documents/picture';

/** Settings that apply to the whole shop. */
const GlobalSitePrefModel = record({
  bopis: optional(record({ bopisOn: true, readyForPickupMessagingOn: false, pickupReadyTime: 1 })),
  sameDay: optional(record({ sameDayDeliveryOn: false })),
  /** In cents. */
  shippingMessaging: optional(record({ freeShippingThresholdUs: 7499 })),
});
export type GlobalSitePrefModel = RecordOf<typeof GlobalSitePrefModel>;

/**
 * The fields are wrapped in `content`, which the slice unwraps before it stores them.
 */
export const SettingsModel = record({ content: nested(GlobalSitePrefModel) });

/** The benefits of the retailer's credit card. */
const VisaInfoModel = record({
  premierCardholderPoints: 0,
  visaCardholderPoints: 0,
  offerValue: 0,
  offerText: '',
  offerTextSpan: '',
  offerTextTerms: '',
  visaImage: optional(CoreImageLinkModel),
});
export type VisaInfoModel = RecordOf<typeof VisaInfoModel>;

/**
 * Has the same wrapper as `SettingsModel`, so both reducers can read `content`.
 */
export const VisaInfoSettingsModel = record({ content: nested(VisaInfoModel) });
