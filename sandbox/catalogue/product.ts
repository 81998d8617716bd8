import type { Color } from '../pictures/paint';
import type { Shape } from '../pictures/shapes';
import type { Choice, Kind, Traits } from './kind';

export interface Prices {
  list: number;
  sale: number;
  employee: number;
}

export interface Variant {
  sku: string;
  /** What its barcode says. */
  upc: string;
  /** The chosen value for each of the product's choices. */
  values: Record<string, string>;
  prices: Prices;
  /** Names of its pictures. */
  pictures: string[];
  /** Days until it can be had. */
  comingSoon?: number;
  /** How many each store has, by store id, and the warehouse under "online". */
  stock: Record<string, number>;
}

export interface Product {
  /** Also the SKU of its first variant. */
  id: string;
  title: string;
  brand: string;
  department: string;
  type: string;
  shape: Shape;
  colors: Color[];
  choices: Choice[];
  variants: Variant[];
  traits: Traits;
  about: string;
  features: string[];
  specs: string[];
  facets: Record<string, string>;
  rating: number;
  reviewCount: number;
  /** Days it has been sold. */
  age: number;
  /** How well it sells: the higher, the better. */
  popularity: number;
}

export const inStock = ({ stock }: Variant) => Object.values(stock).some((count) => count > 0);

export const categoryPath = ({ department, type }: Pick<Kind, 'department' | 'type'>) =>
  `All > ${department} > ${type}`;
