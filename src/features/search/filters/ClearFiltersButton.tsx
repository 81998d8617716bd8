/*
 * Resets the search when pressed and reads from the store whether that is of any use at the
 * moment.
 */
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { buttonSpinner } from '@/ui/loaders/buttonSpinner';
import { selectHasChangedFilters } from '../state/appliedFilters';
import { useSearchDispatch, useSearchSelector } from '../state/OwnSearch';
import { resetAlgoliaSearch } from '../state/operations';
import { selectIsPendingSearchResults } from '../state/selectors';

/** Hidden if there is nothing to clear, unless a search is running. */
export function ClearFiltersButton() {
  const dispatch = useSearchDispatch();
  const isPending = useSearchSelector(selectIsPendingSearchResults);
  const hasChanged = useSearchSelector(selectHasChangedFilters);
  // A running search keeps the button in place even without changed filters. It is then disabled
  // and shows a spinner, so a second reset cannot be started from it.
  if (!hasChanged && !isPending) return null;
  return (
    <GlobalButton
      disabled={isPending}
      onPress={() => dispatch(resetAlgoliaSearch())}
      renderIcon={buttonSpinner(isPending)}
      title="Clear Filters"
    />
  );
}
