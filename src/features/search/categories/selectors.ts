/*
 * Reads the menu categories and the category details from the store. Menu selectors return parts
 * of the state as they are or walk the tree by name. The detail selectors share one lookup by key,
 * which yields undefined for a missing or unknown key, and each turns that into its own fallback.
 */
import { own } from '@/core/records/own';
import type { RootState } from '@/core/store/state';
import type { CategoriesModel, CategoryDetailModel } from './models';

export const selectAllCategories = (state: RootState) => state.categories.categories;

export const selectAdditionalCategories = (state: RootState) =>
  state.categories.additionalCategories;

export const selectIsPendingCategories = (state: RootState) => state.categories.isPending;

const named = (categories: CategoriesModel[] | undefined, name: string) =>
  categories?.find((category) => category.name === name);

/**
 * Goes down two levels by exact name. If either level is missing, the result is null.
 */
export const selectShopBySportCategories = (state: RootState): CategoriesModel | null =>
  named(named(selectAllCategories(state), 'Sports & Outdoors')?.categories, 'Shop by Sport') ??
  null;

/**
 * lastFetched starts at 0 and is set only when a fetch succeeds.
 */
export const selectHasCategoryDetails = (state: RootState) => state.categoryDetails.lastFetched > 0;

/** Links may give the key in another letter case. */
function findCategory(state: RootState, key?: string): CategoryDetailModel | undefined {
  if (!key) return undefined;
  const { primaryEntities, secondaryEntities } = state.categoryDetails;
  const wanted = key.toLowerCase();
  // Exact keys are tried first, so the scan over all entries runs only when both lookups miss.
  // Primary entities win over secondary ones in either case.
  return (
    own(primaryEntities, key) ??
    own(secondaryEntities, key) ??
    [primaryEntities, secondaryEntities]
      .flatMap((entities) => Object.values(entities))
      .find((category) => category.key.toLowerCase() === wanted)
  );
}

/** The filter that limits a search to a category. */
export function selectCategoryDetail(state: RootState, categoryId?: string): string | undefined {
  const category = findCategory(state, categoryId);
  // A depth of 2 and a path of "A > B" give "categoryHierarchy.categories2:A > B".
  return category && `categoryHierarchy.categories${category.depth}:${category.path}`;
}

export const selectIsShootingCategory = (state: RootState, categoryId?: string): boolean =>
  findCategory(state, categoryId)?.path.toLowerCase().includes('shooting') ?? false;
