/*
 * Times two steps on the same large response, parsing its text and building records from the
 * parsed data, without a server or a page. The result is the ratio of the two medians, so it
 * depends less on the machine's speed than a time would.
 */
import { createModels } from '@/core/records/record';
import { PropertyNormalizerUtility } from '@/core/text/normalize';
import { ProductModel } from '@/features/products/record/models';
import { catalogue } from '../../sandbox/catalogue/catalogue';
import { productDetails } from '../../sandbox/catalogue/details';
import type { World } from '../../sandbox/world';
import { report, timeOf } from './measure';

/** Compares building records from a large response with parsing its JSON. */
export function benchRecords(): void {
  const now = new Date();
  const world: World = { origin: 'http://localhost', now: () => now, editions: 1 };
  const { products } = catalogue(world);
  const text = JSON.stringify(products.map((product) => productDetails(product, products, now)));
  // Parsed back from the text, so that the records are built from plain JSON data, as from a real
  // response.
  const answer: unknown = JSON.parse(text);

  const parsing = timeOf(() => JSON.parse(text));
  // Normalizing is part of the measured time.
  const building = timeOf(() =>
    createModels(ProductModel, PropertyNormalizerUtility.normalize(answer)),
  );
  console.log(
    `A response of ${(text.length / 1e6).toFixed(1)} MB with ${products.length} products:`,
  );
  report('  building its records compared to JSON.parse', building / parsing, 3);
}
