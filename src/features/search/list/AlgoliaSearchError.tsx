/*
 * Turns the error of the current search into a message with a button, and draws nothing without an
 * error.
 */
import { ErrorBox } from '@/ui/controls/ErrorBox';
import { selectAlgoliaSearchResults } from '../state/cards';
import { useSearchDispatch, useSearchSelector } from '../state/OwnSearch';
import { paginateAlgoliaProducts, retryAlgoliaSearch } from '../state/operations';
import { selectSearchError } from '../state/selectors';

/** Says why the list or its next page couldn't be loaded, and offers another try. */
export function AlgoliaSearchError() {
  const dispatch = useSearchDispatch();
  const error = useSearchSelector(selectSearchError);
  // With products on the screen, the failed request is taken to be the one for the next page; with
  // none, the whole search is repeated.
  const hasProducts = useSearchSelector(selectAlgoliaSearchResults).length > 0;
  if (!error) return null;
  return (
    <ErrorBox
      message={error.messageFromData || error.message}
      onPress={() => dispatch(hasProducts ? paginateAlgoliaProducts() : retryAlgoliaSearch())}
    />
  );
}
