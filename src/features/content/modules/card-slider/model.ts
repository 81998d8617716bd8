import { list, nested, optional, type RecordOf, record } from '@/core/records/record';
import type {
  AccountRecommenderTypes,
  RecommenderTypes,
} from '@/features/search/recommenders/types';
import { baseModule } from '../../documents/base';
import { ModuleBackgroundModel } from '../../parts/background';
import { CtaModel } from '../../parts/cta';
import { LinkModel } from '../../parts/link';
import { CoreImageLinkModel } from '../../parts/picture';

export const CardSliderCardType = {
  IMAGE: 'image',
  IMAGE_TEXT: 'imageText',
  PRODUCT_BLOCK: 'productBlock',
} as const;

/** A product card that follows what the shopper's account knows. */
const CardAccountModel = record({
  useAccount: false,
  recommenderType: optional<AccountRecommenderTypes>(),
  /** Hides the card from those of whom nothing is known. */
  noFallback: false,
  teamAffinities: list<string>(),
  title: '',
  bodyCopy: '',
  bodyCopyColor: '',
});

const followedAccount = (source: unknown) => {
  const account = CardAccountModel(source);
  return account.useAccount ? account : CardAccountModel();
};

/** The fields of all three types of card; each type reads its own. */
const CardContentModel = record({
  image: optional(CoreImageLinkModel),
  imageAlt: '',
  imageIsLink: false,
  imageLink: optional(LinkModel),

  textPosition: '',
  colorBlock: optional<string>(),
  subhead: '',
  subheadColor: optional<string>(),
  headline: '',
  headlineColor: optional<string>(),
  mobileTextSize: '',
  bodyCopy: '',
  bodyCopyColor: optional<string>(),
  ctas: list(CtaModel),

  title: '',
  recommenderType: optional<RecommenderTypes>(),
  filterString: '',
  limit: 0,
  threshold: 0,
  pinnedProducts: list<string>(),
  account: nested(followedAccount),
});
export type CardContentModel = RecordOf<typeof CardContentModel>;

const CardModel = record({ type: '', items: nested(CardContentModel) });
export type CardModel = RecordOf<typeof CardModel>;

export const CardSliderModel = record({
  ...baseModule,
  background: nested(ModuleBackgroundModel),
  cards: list(CardModel),
});
export type CardSliderModel = RecordOf<typeof CardSliderModel>;
