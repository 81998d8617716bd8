/*
 * Supplies what is shown next to a product: a link to its sports team, matching products, the size
 * chart and the source of its reviews. The team link needs both a category and a team. Otherwise
 * its fields are empty, so callers get the same shape either way. A team named "Bears" adds the
 * filter "attributes.team:Bears", and a category without details leaves the category filter empty.
 * The other selectors read the product's details or look up a variant by its SKU.
 */
import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store/state';
import { selectCategoryDetail } from '@/features/search/categories/selectors';
import { VARIANT_ATTRIBUTES_THAT_DISPLAY_SIZE_CHART } from '../constants/variantAttributes';
import { selectHasSizeChart, selectProductDetails } from '../details/selectors';
import { selectVariantOfSku } from '../details/variantSelectors';
import type { TeamCategory } from '../record/models';
import type { ChosenVariant } from './availability';

/** The search behind the sports-team link of a product. */
export const selectParsedTeamCategory = createSelector(
  (_: RootState, team?: TeamCategory | null) => team,
  (state: RootState, team?: TeamCategory | null) =>
    selectCategoryDetail(state, team?.category ?? undefined),
  (link, categoryFilter = '') =>
    link?.category && link.team
      ? {
          category: link.category,
          team: link.team,
          categoryFilter,
          additionalFilters: [`attributes.team:${link.team}`],
        }
      : { category: '', team: '', categoryFilter: '', additionalFilters: [] },
);

export function selectCompleteTheLookProducts(
  state: RootState,
  { productId, validSelectedVariantId }: ChosenVariant,
): string[] | null {
  const variant = selectVariantOfSku(state, { productId, variantId: validSelectedVariantId });
  // An empty list becomes null, so callers need only one check for having nothing to show.
  return variant?.completeTheLook?.length ? variant.completeTheLook : null;
}

export function selectAllVariantsHaveCompleteTheLook(state: RootState, productId: string): boolean {
  const variants = selectProductDetails(state, productId)?.variants ?? [];
  // The length is tested first because every is true for an empty list, which would make a product
  // without variants qualify. A single variant without matching products gives false.
  return variants.length > 0 && variants.every(({ completeTheLook }) => completeTheLook?.length);
}

/**
 * Both the product and the attribute group have to qualify for the chart.
 */
export const selectShouldShowSizeChart = (
  state: RootState,
  { productId, variantAttributeGroupId }: { productId: string; variantAttributeGroupId: string },
): boolean =>
  selectHasSizeChart(state, productId) &&
  VARIANT_ATTRIBUTES_THAT_DISPLAY_SIZE_CHART.includes(variantAttributeGroupId);

/** Reviews belong to the product that a variant is of. */
export const selectProductReviewPreviewRowInfo = createSelector(
  selectProductDetails,
  (details): { productId: string; productName: string } | null =>
    details?.isVariant && details.name
      ? { productId: details.primarySKU, productName: details.name }
      : null,
);
