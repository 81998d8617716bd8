/*
 * Groups the colors or flavors of a product by price and searches them. The store holds value ids
 * by price; `selectThumbnailGroups` has them arranged and labeled, drops ids that the product
 * doesn't list, then refines the labels and sorts by name. `findThumbnails` filters the finished
 * groups and needs the attribute values of the same product, because it matches names but returns
 * ids.
 */
import { createSelector, weakMapMemoize } from '@reduxjs/toolkit';
import Fuse from 'fuse.js';
import { dollarsIn } from '@/core/format/money';
import { own } from '@/core/records/own';
import type { RootState } from '@/core/store/state';
import { selectProduct } from '@/features/products/details/chosenVariant';
import { firstText } from '@/features/products/record/attributes';
import type { ProductVariant } from '@/features/products/record/models';
import { buildVariantAttributeId } from '@/features/products/record/variantAttributes';
import type { PriceGroups } from '@/features/products/state/priceGroups';
import { VariantUtils } from '@/features/products/state/VariantUtils';
import { selectVariantAttributesMap, type VariantAttribute } from './attributeValues';
import { arrangePriceGroups, type ThumbnailGroup } from './priceGroups';

/**
 * `attributeType` is the id of an attribute group, such as "color". It also forms the first part
 * of the value ids.
 */
interface GroupOfProduct {
  productId: string;
  attributeType: string;
}

const selectAttributeByPriceType = (
  state: RootState,
  { productId, attributeType }: GroupOfProduct,
): PriceGroups | undefined =>
  own<PriceGroups>(own(state.products.attributesByPrice, productId), attributeType);

/**
 * Groups that lose all their values are dropped too, so that no label is left without thumbnails.
 * The order of groups and values stays the same.
 */
const keepOnly = (
  groups: ThumbnailGroup[],
  isKept: (valueId: string) => boolean,
): ThumbnailGroup[] =>
  groups
    .map((group) => ({ ...group, valueIds: group.valueIds.filter(isKept) }))
    .filter(({ valueIds }) => valueIds.length > 0);

/** Colors are grouped by their highest price, but some sizes can cost less. */
function labelOf(
  { label, valueIds }: ThumbnailGroup,
  attributeType: string,
  variants: ProductVariant[] = [],
): string {
  const isInGroup = ({ newAttributes }: ProductVariant) =>
    valueIds.includes(
      buildVariantAttributeId(attributeType, firstText(newAttributes, attributeType)),
    );
  // A variant without a positive price is ignored, because a missing price would otherwise look
  // like a cheaper size. With the label "$5.00", a price of 3 counts as less, but 5 doesn't.
  const isLess = (variant: ProductVariant) => {
    const price = VariantUtils.getPrice(variant);
    return price > 0 && price < dollarsIn(label);
  };
  return variants.some((variant) => isLess(variant) && isInGroup(variant))
    ? `Up to ${label}`
    : label;
}

/** The colors or flavors of a product, grouped by price and sorted by name. */
export const selectThumbnailGroups = createSelector(
  selectAttributeByPriceType,
  (state: RootState, { productId }: GroupOfProduct) => selectVariantAttributesMap(state, productId),
  (state: RootState, { productId }: GroupOfProduct) => selectProduct(state, productId)?.variants,
  (_: RootState, { attributeType }: GroupOfProduct) => attributeType,
  (groups, values, variants, attributeType): ThumbnailGroup[] => {
    const nameOf = (id: string) => own(values, id)?.name ?? '';
    // A variant can have a value that the product doesn't list.
    return keepOnly(arrangePriceGroups(groups), (id) => own(values, id) !== undefined).map(
      (group) => ({
        ...group,
        label: labelOf(group, attributeType, variants),
        valueIds: [...group.valueIds].sort((one, other) =>
          nameOf(one).localeCompare(nameOf(other)),
        ),
      }),
    );
  },
);

/**
 * Builds the search index once for each record of values and reuses it while the shopper types.
 * This relies on the selector returning the same object until the product changes. The low
 * threshold tolerates small typing errors but rejects names that differ a lot.
 */
const indexOf = weakMapMemoize(
  (values: Record<string, VariantAttribute>) =>
    new Fuse(Object.values(values), { keys: ['name'], threshold: 0.3 }),
);

/** Filters the groups by a search text. An empty text returns all of them. */
export function findThumbnails(
  groups: ThumbnailGroup[],
  values: Record<string, VariantAttribute>,
  searchText: string,
): ThumbnailGroup[] {
  if (!searchText.trim()) return groups;
  // The index covers all attributes, so sizes can match as well. They drop out below because their
  // ids aren't in the groups. The set discards the ranking of the search, so the results stay
  // sorted by price and name.
  const found = new Set(
    indexOf(values)
      .search(searchText)
      .map(({ item }) => item.id),
  );
  return keepOnly(groups, (id) => found.has(id));
}
