import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppSelector } from '@/core/store/hooks';
import { LiveChatFloatingActionButton } from '@/features/account/support/LiveChatFloatingActionButton';
import { Keyboard } from '@/platform/keyboard';
import { isIOS } from '@/platform/os';
import { GlobalHeader } from '@/ui/headers/GlobalHeader';
import { useKeyboardTop } from '@/ui/screens/useKeyboardTop';
import { Colors } from '@/ui/theme/colors';
import { selectAlgoliaSearchResults } from '../state/cards';
import { selectAlgoliaSearchQuery } from '../state/selectors';
import { AlgoliaSearchBar } from './AlgoliaSearchBar';
import { emptySearchAnalyticsEvent, searchEvent } from './events';
import { SearchBody } from './SearchBody';
import { endTyping } from './typedSearch';
import { useProductListOpener } from './useProductListOpener';

/** Suggests terms and products while the shopper types. */
export function SearchScreen() {
  const { top } = useSafeAreaInsets();
  const { height } = useWindowDimensions();
  const keyboardTop = useKeyboardTop();
  const { openProductList } = useProductListOpener();
  const query = useAppSelector(selectAlgoliaSearchQuery);
  const hasResults = useAppSelector(selectAlgoliaSearchResults).length > 0;

  function submit() {
    searchEvent(query);
    Keyboard.dismiss();
    if (query && !hasResults) emptySearchAnalyticsEvent(query);
    endTyping();
    openProductList();
  }

  return (
    <View style={styles.screen}>
      <GlobalHeader
        overrideHeight={isIOS() ? 100 : Math.max(90, 60 + top)}
        renderRight={() => (
          <View style={styles.bar}>
            <AlgoliaSearchBar isFromSearchBar onSubmitEditing={submit} />
          </View>
        )}
      />
      <SearchBody onSeeAll={submit} />
      <LiveChatFloatingActionButton
        marginBottom={keyboardTop && height - keyboardTop}
        origin="search screen"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.WHITE },
  bar: { flex: 1 },
});
