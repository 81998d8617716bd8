import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { buttonSpinner } from '@/ui/loaders/buttonSpinner';
import { resetAlgoliaSearch } from '../state/operations';
import { selectIsPendingSearchResults } from '../state/selectors';

export function ClearFiltersButton() {
  const dispatch = useAppDispatch();
  const isPending = useAppSelector(selectIsPendingSearchResults);
  return (
    <GlobalButton
      disabled={isPending}
      onPress={() => dispatch(resetAlgoliaSearch())}
      renderIcon={buttonSpinner(isPending)}
      title="Clear Filters"
    />
  );
}
