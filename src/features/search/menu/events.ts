/*
 * Builds the analytics events for choices in the category menu and hands them to AppAnalytics.
 * Category searches and selections share their basic fields through one helper, which reports a
 * missing path as "(not set)"; the other events send only the few fields they need.
 */
import { AppAnalytics } from '@/core/reports/analytics';
import type { CategoriesModel } from '../categories/models';

/**
 * Flattens the refinements to one string: { brand: 'A', gender: 'B' } becomes "brand:A|gender:B",
 * and an empty map becomes an empty string.
 */
const refinementsOf = ({ link }: CategoriesModel) =>
  Object.entries(link.refinements)
    .map(([name, value]) => `${name}:${value}`)
    .join('|');

const describe = ({ name, id }: CategoriesModel, path?: string) => ({
  category_name: name,
  category_id: id,
  category_path: path ?? '(not set)',
});

export const categorySearchEvent = (
  category: CategoriesModel,
  path?: string,
  layout_style: string | null = null,
): void =>
  AppAnalytics.logEvent({
    event: 'category_search',
    ...describe(category, path),
    refinements: refinementsOf(category),
    layout_style,
  });

export const categorySelectedEvent = (
  category: CategoriesModel,
  path?: string,
  category_layout_style: string | null = null,
): void =>
  AppAnalytics.logEvent({
    event: 'navigation_click',
    ...describe(category, path),
    category_layout_style,
  });

export const externalCategorySelectedEvent = ({ name }: CategoriesModel): void =>
  AppAnalytics.logEvent({ event: 'external_category_selected', category_name: name });

export const viewSneakerReleaseEvent = (origin: string, path: string): void =>
  AppAnalytics.logEvent({ event: 'view_sneaker_release', origin, path });
