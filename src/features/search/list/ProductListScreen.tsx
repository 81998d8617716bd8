import { StyleSheet, View } from 'react-native';
import { LiveChatFloatingActionButton } from '@/features/support/LiveChatFloatingActionButton';
import { PageWithChat } from '@/features/support/PageWithChat';
import { PageHeader } from '@/ui/headers/PageHeader';
import { Colors } from '@/ui/theme/colors';
import { selectSearchedCategory } from '../state/appliedFilters';
import { useSearchSelector } from '../state/OwnSearch';
import { selectAlgoliaSearchQuery } from '../state/selectors';
import { AlgoliaProductList } from './AlgoliaProductList';

export interface ProductListScreenProps {
  /** The key of the current category. */
  category?: string;
  title?: string;
}

/** Shows the results of the current search, which the caller has already started. */
export function ProductListScreen({ category, title }: ProductListScreenProps) {
  const query = useSearchSelector(selectAlgoliaSearchQuery);
  const categoryName = useSearchSelector(selectSearchedCategory);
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
