import type { Color } from '../pictures/paint';
import type { Shape } from '../pictures/shapes';

/** Something a shopper chooses: its key in the product's data, and its values from cheap to dear. */
export interface Choice {
  id: string;
  name?: string;
  values: string[];
  /** What each further value adds to the price. */
  step?: number;
}

/** What is special about a product, beyond its kind. */
export interface Traits {
  badge?: 'new-arrival' | 'best-seller' | 'exclusive' | 'online-only';
  promotion?: string;
  /** Another product that costs this little beside it, piece for piece; a free one comes by itself. */
  companion?: { title: string; price: number };
  /** The share taken off the price. */
  sale?: number;
  isNew?: boolean;
  /** Only a share of its variants is in stock. */
  scarce?: boolean;
  soldOut?: boolean;
  /** Days until it can be had. */
  comingSoon?: number;
  /** Days in which only holders of the retailer's card can buy it. */
  cardHoldersFirst?: number;
  /** Days until the tickets of an event go on sale; negative once they have. */
  ticketSale?: number;
  /** What some of its colours add to the price. */
  dearColors?: Partial<Record<Color, number>>;
  /** Colours that can be had later than the others. */
  newColors?: Color[];
  /** Its sizes are stored as numbers. */
  hasNumbers?: boolean;
  preOrder?: number;
  /** The colors whose fabric contains them. */
  foreverChemicals?: Color[];
  priceShown?: 'priceInCart' | 'priceInStore';
  buying?: 'normal' | 'shiptoonly' | 'instorepickup' | 'instoreonly';
  maxQuantity?: number;
  /** Which product of its look, from 0, is no longer sold. */
  lostFromLook?: number;
  /** Has services that can be bought with it. */
  services?: boolean;
  /** What its pictures show, where that is not the usual. */
  views?: string[];
  /** The name of a video among its pictures. */
  video?: string;
  /** HTML, in place of a sentence or two. */
  description?: string;
  /** Further attributes, as the mobile API names them. */
  attributes?: Record<string, unknown[]>;
}

/** A row of like products. Everything about a single one follows from its name. */
export interface Kind {
  /** The leaf of its category, and its "Product Type". */
  type: string;
  department: string;
  /** Dealt among the models, as prices and search attributes are. */
  shapes: Shape[];
  /** The least and the most. */
  prices: [number, number][];
  colors?: Color[];
  choices?: Choice[];
  /** Without it every value is made with every other. */
  isMade?: (values: Record<string, string>) => boolean;
  about: string;
  features: string[];
  specs: string[];
  /** Search attributes: one value for each product. */
  facets?: Record<string, string[]>;
  traits?: Traits;
  /** What follows the model's name in a title. */
  noun: string;
  models: Record<string, string[]>;
}
