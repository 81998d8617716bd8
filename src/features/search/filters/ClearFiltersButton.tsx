import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { buttonSpinner } from '@/ui/loaders/buttonSpinner';
import { useSearchDispatch, useSearchSelector } from '../state/OwnSearch';
import { resetAlgoliaSearch } from '../state/operations';
import { selectIsPendingSearchResults } from '../state/selectors';

export function ClearFiltersButton() {
  const dispatch = useSearchDispatch();
  const isPending = useSearchSelector(selectIsPendingSearchResults);
  return (
    <GlobalButton
      disabled={isPending}
      onPress={() => dispatch(resetAlgoliaSearch())}
      renderIcon={buttonSpinner(isPending)}
      title="Clear Filters"
    />
  );
}
