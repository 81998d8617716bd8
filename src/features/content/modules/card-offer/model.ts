import { list, nested, type RecordOf, record } from '@/core/records/record';
import { baseModule, HideOnAppModel } from '../../documents/base';
import { DiImageModel } from '../../documents/picture';
import { CtaModel } from '../parts/cta';

const TOLVOfferSettingsModel = record({ fullWidth: false, hideOnApp: nested(HideOnAppModel) });

const HeadlineSectionModel = record({
  headlineTitle: '',
  headlineBackgroundColor: '',
  headlineTextColor: '',
  subheading: '',
  subcopy: '',
});

const SlideModel = record({ diImage: nested(DiImageModel), imageAlt: '' });

const MiddleSectionModel = record({ middleBackgroundColor: '', slide: list(SlideModel) });

const BottomSectionModel = record({ bottomBackgroundColor: '', ctas: list(CtaModel) });

/** An offer for people who have the retailer's credit card or apply for it. */
export const TOLVOfferModel = record({
  ...baseModule,
  settings: nested(TOLVOfferSettingsModel),
  headlineSection: nested(HeadlineSectionModel),
  middleSection: nested(MiddleSectionModel),
  bottomSection: nested(BottomSectionModel),
});
export type TOLVOfferModel = RecordOf<typeof TOLVOfferModel>;
