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
  /** The number of its barcode. */
  upc: string;
  /** The chosen value for each of the product's choices. */
  values: Record<string, string>;
  prices: Prices;
  /** The names of its pictures. */
  pictures: string[];
  /** Days until it is released. */
  comingSoon?: number;
  /** The quantity in each store by its id, and in the warehouse as "online". */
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
  /** For how many days it has been on sale. */
  age: number;
  /** From 0 to 1. Products that sell better have a higher number. */
  popularity: number;
}

export const inStock = ({ stock }: Variant) => Object.values(stock).some((count) => count > 0);

export const categoryPath = ({ department, type }: Pick<Kind, 'department' | 'type'>) =>
  `All > ${department} > ${type}`;
