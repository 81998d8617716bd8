import { perWorld, type World } from '../world';
import { events, makeGiftCard } from './extras';
import { camping } from './kinds/camping';
import { clothing } from './kinds/clothing';
import { courtAndCourse } from './kinds/courtAndCourse';
import { cycling } from './kinds/cycling';
import { fitness } from './kinds/fitness';
import { footwear } from './kinds/footwear';
import { hunting } from './kinds/hunting';
import { teamSports } from './kinds/teamSports';
import { waterAndFishing } from './kinds/waterAndFishing';
import { winter } from './kinds/winter';
import { makeProduct } from './makeProduct';
import type { Product, Variant } from './product';

export const KINDS = [
  ...camping,
  ...footwear,
  ...clothing,
  ...teamSports,
  ...courtAndCourse,
  ...cycling,
  ...waterAndFishing,
  ...winter,
  ...fitness,
  ...hunting,
  ...events,
];

interface Found {
  product: Product;
  variant: Variant;
}

interface Catalogue {
  products: Product[];
  /** Finds a product by its id, or by the SKU or barcode of one of its variants. */
  find: (code: string) => Found | undefined;
  /** The product with this title, for tests and sample data. */
  named: (title: string) => Product;
}

/** All products, with their stock, which orders reduce. */
export const catalogue = perWorld(({ editions }): Catalogue => {
  const products = [...makeProducts(editions), makeGiftCard()];
  const byCode = new Map<string, Found>();
  for (const product of products) {
    for (const variant of product.variants) {
      // The app leaves out the check digit of a scanned barcode.
      for (const code of [variant.sku, variant.upc, variant.upc.slice(0, -1)]) {
        byCode.set(code, { product, variant });
      }
    }
    const [first] = product.variants;
    if (first) byCode.set(product.id, { product, variant: first });
  }
  return {
    products,
    find: (code) => byCode.get(code),
    named: (title) => {
      const product = products.find((one) => one.title === title);
      if (!product) throw new Error(`The catalogue has no "${title}"`);
      return product;
    },
  };
});

/** The special attributes of the product with this code, as the mobile API names them. */
export const attributesOf = (world: World, code: string): Record<string, unknown[]> =>
  catalogue(world).find(code)?.product.traits.attributes ?? {};

/** Several editions of each model make the lists long enough for benchmarks. */
const makeProducts = (editions: number) =>
  Array.from({ length: editions }, (_, edition) =>
    KINDS.flatMap((kind) =>
      Object.entries(kind.models)
        .flatMap(([brand, models]) => models.map((model) => ({ brand, model })))
        .map(({ brand, model }, place) =>
          makeProduct(kind, brand, edition ? `${model} Mk ${edition + 1}` : model, place),
        ),
    ),
  ).flat();
