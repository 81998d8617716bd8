/*
 * Handles the choice of a category: a single call logs the category as recent activity, starts the
 * product search, opens the list, and then reports to analytics and marketing. The name serves as
 * both the list title and the reported path.
 */
import { useAppDispatch } from '@/core/store/hooks';
import { cataglogItemSelected } from '@/features/products/recent/activityLog';
import { Marketing } from '@/platform/services/marketing';
import type { CategoriesModel } from '../categories/models';
import { useUpdateProductSearch } from '../opening/useUpdateProductSearch';
import { categorySearchEvent } from './events';

/** Returns a function that opens the products of a category. */
export function useSearchCategory() {
  const dispatch = useAppDispatch();
  const { searchFromAlgoliaRefinements } = useUpdateProductSearch();

  return (category: CategoriesModel) => {
    const { id, name, link } = category;
    dispatch(cataglogItemSelected(id));
    // Returns before the search has an answer, so the two reports below are sent even if the
    // search fails later.
    searchFromAlgoliaRefinements(link.refinements, link.category, link.onSale, name);
    categorySearchEvent(category, name);
    Marketing.createEvent('Viewed Category', { 'Viewed Category': name });
  };
}
