/*
 * Compares the pickers with the sandbox's whole catalogue. For each variant on offer, a simulated
 * shopper selects its values and must arrive at its SKU. Then each value of each attribute must be
 * offered exactly when some variant on offer combines it with the rest of the selection.
 * `shopperAt` gives each product its own store and hides the selectors and actions behind `choose`
 * and `isOffered`.
 */
import { expect, test } from 'vitest';
import { setConfig } from '@/core/remote-config/slice';
import { selectValidSelectedVariantId } from '@/features/products/details/chosenVariant';
import { selectVariantAttributeTable } from '@/features/products/details/variantSelectors';
import { ProductModel } from '@/features/products/record/models';
import { getProduct } from '@/features/products/record/operations';
import { productsReducer, setSelectedVariants } from '@/features/products/state/slice';
import { testSandbox } from '@/testing/sandbox';
import { testStore } from '@/testing/store';
import { catalogue } from '../../../../sandbox/catalogue/catalogue';
import { productDetails } from '../../../../sandbox/catalogue/details';
import { inStock, type Product, type Variant } from '../../../../sandbox/catalogue/product';
import { displayTypeOf, selectVariantAttributeGroup } from './attributeGroups';
import { selectThumbnailGroups } from './thumbnailGroups';

const sandbox = testSandbox();

/** Variants that are in stock or coming soon. If there are none, all variants. */
function variantsOnOffer({ variants }: Product): Variant[] {
  const available = variants.filter((one) => inStock(one) || one.comingSoon !== undefined);
  return available.length ? available : variants;
}

/** Simulates a shopper who uses the pickers of a product. */
function shopperAt(product: Product, products: Product[]) {
  const { id } = product;
  const { store, select } = testStore({ products: productsReducer });
  const { config } = store.getState().remoteConfig;
  // Without this setting, delivery by mail is hidden, and gift card variants that use it couldn't
  // be chosen.
  store.dispatch(setConfig({ ...config, shipGiftcardOnPDPEnabled: true }));
  const record = ProductModel(productDetails(product, products, sandbox().world.now()));
  store.dispatch(getProduct.fulfilled(record, '', { payload: { id } }, {}));

  // Thumbnails come from the price groups and other values from the attribute group, so both ways
  // of listing values are tested.
  const shownIn = (groupId: string) =>
    displayTypeOf(groupId) === 'THUMBNAIL'
      ? select((state) =>
          selectThumbnailGroups(state, { productId: id, attributeType: groupId }),
        ).flatMap(({ valueIds }) => valueIds)
      : select((state) => selectVariantAttributeGroup(state, [id, groupId])).variantAttributesIds;
  const marks = (groupId: string, value: string) =>
    select((state) => selectVariantAttributeTable(state, id))?.[groupId]?.[`${groupId}${value}`];
  // A value must be both listed by its picker and marked as available. Either one alone wouldn't
  // let a shopper choose it.
  const isOffered = (groupId: string, value: string) =>
    shownIn(groupId).includes(`${groupId}${value}`) && marks(groupId, value)?.isAvailable === true;
  const tap = (groupId: string, value: string) =>
    store.dispatch(setSelectedVariants({ groupId, id: `${groupId}${value}` }, id));

  return {
    isOffered,
    /** Clears all choices, then selects those of the given values that are offered. */
    choose(values: Record<string, string>): string {
      for (const { id: groupId, values: all } of product.choices) {
        // Tapping a selected value clears it. The marks are read again for each value, because
        // every tap changes the state.
        for (const value of all) if (marks(groupId, value)?.isSelected) tap(groupId, value);
      }
      for (const [groupId, value] of Object.entries(values)) {
        // A value that isn't offered is skipped, as a shopper couldn't tap it. The resulting id
        // then differs from the expected SKU, and the test reports it.
        if (isOffered(groupId, value)) tap(groupId, value);
      }
      return select((state) => selectValidSelectedVariantId(state, id));
    },
  };
}

test('lets the shopper choose each available variant of each product, and nothing else', () => {
  const { products } = catalogue(sandbox().world);
  // Problems are collected as text instead of failing at the first one, so a single run names all
  // affected products and values.
  const faults = products.flatMap((product) => {
    const shopper = shopperAt(product, products);
    const onOffer = variantsOnOffer(product);
    return onOffer.flatMap(({ sku, values }) => {
      // The checks below assume that this variant is selected, so they are left out if it can't
      // be.
      if (shopper.choose(values) !== sku) return [`${product.title}: ${sku} can't be chosen`];
      return product.choices.flatMap(({ id, values: all }) =>
        all
          .filter((value) => {
            // Replaces one value of the chosen variant and keeps the others. From a red S, the
            // size M asks whether a red M is on offer. The variant's own value is checked too, and
            // must be offered.
            const next = Object.entries({ ...values, [id]: value });
            const exists = onOffer.some((one) =>
              next.every(([key, wanted]) => one.values[key] === wanted),
            );
            return shopper.isOffered(id, value) !== exists;
          })
          .map((value) => `${product.title}: ${id} ${value} beside ${sku}`),
      );
    });
  });
  expect(faults).toEqual([]);
});
