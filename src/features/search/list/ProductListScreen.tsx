/*
 * Puts the page header, the product list and the chat button together for a search that is already
 * in the store. It starts no search itself; it only registers a refresh that repeats the current
 * one when its data is too old.
 */
import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppDispatch } from '@/core/store/hooks';
import { LiveChatFloatingActionButton } from '@/features/support/LiveChatFloatingActionButton';
import { PageWithChat } from '@/features/support/PageWithChat';
import { PageHeader } from '@/ui/headers/PageHeader';
import { useRefreshWhenShown } from '@/ui/screens/useRefreshWhenShown';
import { Colors } from '@/ui/theme/colors';
import { selectSearchedCategory } from '../state/appliedFilters';
import { SearchId, useSearchSelector } from '../state/OwnSearch';
import { refreshAlgoliaProducts } from '../state/operations';
import { selectAlgoliaSearchQuery } from '../state/selectors';
import { AlgoliaProductList } from './AlgoliaProductList';

export interface ProductListScreenProps {
  /** The key of the current category. */
  category?: string;
  /**
   * Wins over the title that is derived from the search.
   */
  title?: string;
}

/** Shows the results of the current search, which the caller has already started. */
export function ProductListScreen({ category, title }: ProductListScreenProps) {
  // Without a given title, the query 'tents' gives the header "Results for 'tents'". Without a
  // query either, the name of the searched category is used.
  const query = useSearchSelector(selectAlgoliaSearchQuery);
  const categoryName = useSearchSelector(selectSearchedCategory);
  const dispatch = useAppDispatch();
  // The refresh goes through the dispatch of the whole app, so the id of this list's search has to
  // be passed along explicitly.
  const searchId = use(SearchId);
  const refresh = (since: number) => dispatch(refreshAlgoliaProducts({ searchId, since }));
  useRefreshWhenShown([{ refresh }]);
  return (
    <View style={styles.screen}>
      <PageHeader title={title || (query ? `Results for '${query}'` : categoryName)} />
      <PageWithChat>
        <AlgoliaProductList category={category} />
        <LiveChatFloatingActionButton isExtended origin="PLP" />
      </PageWithChat>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.WHITE },
});
