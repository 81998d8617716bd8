import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { ErrorBox } from '@/ui/controls/ErrorBox';
import { selectAlgoliaSearchResults } from '../state/cards';
import { paginateAlgoliaProducts, retryAlgoliaSearch } from '../state/operations';
import { selectSearchError } from '../state/selectors';

/** Says why the list or its next page couldn't be loaded, and offers another try. */
export function AlgoliaSearchError() {
  const dispatch = useAppDispatch();
  const error = useAppSelector(selectSearchError);
  const hasProducts = useAppSelector(selectAlgoliaSearchResults).length > 0;
  if (!error) return null;
  return (
    <ErrorBox
      message={error.messageFromData || error.message}
      onPress={() => dispatch(hasProducts ? paginateAlgoliaProducts() : retryAlgoliaSearch())}
    />
  );
}
