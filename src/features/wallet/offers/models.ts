import {
  list,
  nested,
  nullable,
  number,
  optional,
  type RecordOf,
  record,
  text,
} from '@/core/records/record';
import { CoreImageLinkModel } from '@/features/content/documents/picture';
import { LinkModel } from '@/features/content/links/link';
import { OfferStatus } from './status';

export const OfferDateType = { FIXED: 'Fixed', ROLLING: 'Rolling' } as const;

/** When an offer is valid. Dates have the format "03/05/2025". */
const OfferDateModel = record({
  type: OfferDateType.FIXED as string,
  startDate: '',
  endDate: '',
  rollingDays: nullable(number),
});

/** An offer of the customer. Its key also identifies its content. */
export const AccountOffersModel = record({
  id: '',
  key: '',
  status: OfferStatus.AVAILABLE as string,
  offerDate: nested(OfferDateModel),
  maxUsages: 1,
  usages: 0,
  barcodeId: '',
});
export type AccountOffersModel = RecordOf<typeof AccountOffersModel>;

/** A button from the content service. It can link to several products. */
const OfferCtaModel = record({
  label: '',
  bgColor: '',
  textColor: '',
  ariaLabel: '',
  link: nested(record({ ...LinkModel.fields, productIDs: list(text) })),
});
export type OfferCtaModel = RecordOf<typeof OfferCtaModel>;

/** The text, images and buttons of an offer, from the content service. */
export const ContentOfferModel = record({
  offerType: optional(text),
  offerDate: nested(OfferDateModel),
  numberOfUses: 1,
  title: '',
  subtitle: '',
  bodyCopy: '',
  disclaimerCopy: '',
  image: optional(CoreImageLinkModel),
  autoApplied: false,
  barcodeType: '',
  ctaLabel: '',
  /** The main button's label while the offer is on the cart. */
  activatedLabel: '',
  bodyCtas: list(OfferCtaModel),
});
