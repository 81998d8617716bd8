import type { Color } from '../pictures/paint';
import type { Shape } from '../pictures/shapes';

/** Something that the shopper chooses, like a size, with its values from cheap to expensive. */
export interface Choice {
  id: string;
  name?: string;
  values: string[];
  /** How much each value costs more than the one before it, in dollars. */
  step?: number;
}

/** What makes a product special within its kind. */
export interface Traits {
  badge?: 'new-arrival' | 'best-seller' | 'exclusive' | 'online-only';
  promotion?: string;
  /** A product that gets this price when bought with this one. Free ones are added to the cart. */
  companion?: { title: string; price: number };
  /** The discount, from 0 to 1. */
  sale?: number;
  isNew?: boolean;
  /** Only some of its variants are in stock. */
  scarce?: boolean;
  soldOut?: boolean;
  /** Days until it is released. */
  comingSoon?: number;
  /** For how many days only card holders can buy it. */
  cardHoldersFirst?: number;
  /** Days until the tickets for an event go on sale. Negative if they already have. */
  ticketSale?: number;
  /** The search lists each of its colors separately. */
  listedByColor?: boolean;
  /** How much more some colors cost, in dollars. */
  dearColors?: Partial<Record<Color, number>>;
  /** Colors that are released later than the others. */
  newColors?: Color[];
  /** Numeric values, such as sizes, are sent as numbers instead of strings. */
  hasNumbers?: boolean;
  preOrder?: number;
  /** The colors whose fabric contains forever chemicals. */
  foreverChemicals?: Color[];
  priceShown?: 'priceInCart' | 'priceInStore';
  buying?: 'normal' | 'shiptoonly' | 'instorepickup' | 'instoreonly';
  maxQuantity?: number;
  /** The index of a product in its look that is no longer sold. */
  lostFromLook?: number;
  /** Has services that can be bought with it. */
  services?: boolean;
  /** The views in its pictures, if they aren't the usual ones. */
  views?: string[];
  /** The name of a video among its pictures. */
  video?: string;
  /** HTML that replaces the usual description. */
  description?: string;
  /** Other attributes, as the mobile API names them. */
  attributes?: Record<string, unknown[]>;
}

/** A group of similar products. The details of each one are derived from its title. */
export interface Kind {
  /** The last part of its category, and its "Product Type" in the filters. */
  type: string;
  department: string;
  /** Each model gets the next one, starting again after the last. So do `prices` and `facets`. */
  shapes: Shape[];
  /** The lowest and the highest price, in dollars. */
  prices: [number, number][];
  colors?: Color[];
  choices?: Choice[];
  /** Whether a combination of values exists. By default, all of them do. */
  isMade?: (values: Record<string, string>) => boolean;
  about: string;
  features: string[];
  specs: string[];
  /** Attributes for the search filters. Each product gets one of the values. */
  facets?: Record<string, string[]>;
  traits?: Traits;
  /** The end of the title, after the name of the model. */
  noun: string;
  models: Record<string, string[]>;
}
