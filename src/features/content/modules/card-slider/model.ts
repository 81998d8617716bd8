/*
 * Describes the data of a card slider and fills in defaults for what an editor left out. A slider
 * holds a list of cards, each with a type and one shared set of fields, and product cards have
 * nested settings for the shopper's account. Those settings pass through a function that discards
 * them unless they are switched on.
 */
import { list, nested, oneOf, optional, type RecordOf, record, text } from '@/core/records/record';
import { AccountRecommenderTypes, RecommenderTypes } from '@/features/search/recommenders/types';
import { baseModule } from '../../documents/base';
import { CoreImageLinkModel } from '../../documents/picture';
import { LinkModel } from '../../links/link';
import { ModuleBackgroundModel } from '../parts/background';
import { CtaModel } from '../parts/cta';

export const CardSliderCardType = {
  IMAGE: 'image',
  IMAGE_TEXT: 'imageText',
  PRODUCT_BLOCK: 'productBlock',
} as const;

/** The settings of a product card that depends on the shopper's account. */
const CardAccountModel = record({
  useAccount: false,
  recommenderType: optional(oneOf(Object.values(AccountRecommenderTypes))),
  /** Hides the card from shoppers without matching data in their account. */
  noFallback: false,
  teamAffinities: list(text),
  title: '',
  bodyCopy: '',
  bodyCopyColor: '',
});

/**
 * Code that reads the account settings may look at the recommender type without checking
 * useAccount first. With useAccount false, a leftover type such as "recently viewed" is replaced
 * by the defaults, so the card behaves as a general one.
 */
const followedAccount = (source: unknown) => {
  const account = CardAccountModel(source);
  return account.useAccount ? account : CardAccountModel();
};

/** The fields of all three types of cards. Each type uses only some of them. */
const CardContentModel = record({
  image: optional(CoreImageLinkModel),
  imageAlt: '',
  imageIsLink: false,
  imageLink: optional(LinkModel),

  textPosition: '',
  colorBlock: optional(text),
  subhead: '',
  subheadColor: optional(text),
  headline: '',
  headlineColor: optional(text),
  mobileTextSize: '',
  bodyCopy: '',
  bodyCopyColor: optional(text),
  ctas: list(CtaModel),

  title: '',
  recommenderType: optional(oneOf(Object.values(RecommenderTypes))),
  filterString: '',
  limit: 0,
  threshold: 0,
  pinnedProducts: list(text),
  account: nested(followedAccount),
});
export type CardContentModel = RecordOf<typeof CardContentModel>;

/**
 * The type is any text and not limited to the known ones, so code that uses it has to compare it.
 */
const CardModel = record({ type: '', items: nested(CardContentModel) });
export type CardModel = RecordOf<typeof CardModel>;

export const CardSliderModel = record({
  ...baseModule,
  background: nested(ModuleBackgroundModel),
  cards: list(CardModel),
});
export type CardSliderModel = RecordOf<typeof CardSliderModel>;
