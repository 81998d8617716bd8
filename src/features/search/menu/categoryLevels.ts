import { isIOS } from '@/platform/os';
import type { CategoriesModel } from '../categories/models';

/** The ids of the opened categories, from the top level down. */
export type Breadcrumbs = string[];

/** The categories on the current level, and their parent. */
export function getCurrentCategories(siteMenu: CategoriesModel[], breadcrumbs: Breadcrumbs) {
  let categories = siteMenu;
  let parentCategory: CategoriesModel | undefined;
  for (const id of breadcrumbs) {
    const entry = categories.find((category) => category.id === id);
    parentCategory = entry ?? parentCategory;
    categories = entry?.categories ?? [];
  }
  return { categories, parentCategory };
}

export const isShownInApp = ({ hideInApp, hideOnApple, hideOnAndroid }: CategoriesModel): boolean =>
  !hideInApp && !(isIOS() ? hideOnApple : hideOnAndroid);

export const isValidSubcategories = (categories: readonly CategoriesModel[] = []): boolean =>
  categories.some(({ hideInApp }) => !hideInApp);

export const isValidRefinements = (refinements: object = {}): boolean =>
  Object.keys(refinements).length > 0;

/** Whether a category has subcategories, products or a web page to open. */
export const isValidCategory = (category?: CategoriesModel): boolean =>
  category !== undefined &&
  (isValidSubcategories(category.categories) ||
    isValidRefinements(category.link.refinements) ||
    category.externalURL !== '');
