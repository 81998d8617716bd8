/*
 * Draws the search page: a bar in the header, and below it the body with a floating chat button.
 * The outer component gives the page its own search, and the inner one reads and changes that
 * search through context. Submitting the bar and asking for all results take the same path, which
 * searches for any text not yet searched for, logs it and opens the product list.
 */
import { useFocusEffect } from '@react-navigation/native';
import { use, useCallback } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useStore } from 'react-redux';
import type { RootState } from '@/core/store/state';
import { LiveChatFloatingActionButton } from '@/features/support/LiveChatFloatingActionButton';
import { PageWithChat } from '@/features/support/PageWithChat';
import { Keyboard } from '@/platform/keyboard';
import { isIOS } from '@/platform/os';
import { GlobalHeader } from '@/ui/headers/GlobalHeader';
import { useKeyboardTop } from '@/ui/screens/useKeyboardTop';
import { Colors } from '@/ui/theme/colors';
import { OwnSearch, SearchId, useSearchDispatch } from '../state/OwnSearch';
import { selectAlgoliaSearchQuery } from '../state/selectors';
import { AlgoliaSearchBar } from './AlgoliaSearchBar';
import { searchEvent } from './events';
import { SearchBody } from './SearchBody';
import { searchTyped } from './typedSearch';
import { useEmptySearchReport } from './useEmptySearchReport';
import { useProductListOpener } from './useProductListOpener';

/**
 * The content is a component of its own because a context can only be read below its provider.
 */
export const SearchScreen = () => (
  <OwnSearch>
    <Search />
  </OwnSearch>
);

/** Suggests terms and products while the shopper is typing. */
function Search() {
  const { top } = useSafeAreaInsets();
  const { height } = useWindowDimensions();
  // While this is set, the chat button is lifted by the distance from the window's bottom to the
  // keyboard: a height of 800 and a keyboard top of 500 give a margin of 300.
  const keyboardTop = useKeyboardTop();
  const searchId = use(SearchId);
  const dispatch = useSearchDispatch();
  const store = useStore<RootState>();
  const { openProductList } = useProductListOpener();
  const reportEmptySearch = useEmptySearchReport();

  // If a link interrupted the shopper's typing, search for the text when they return.
  useFocusEffect(
    useCallback(() => {
      // If nothing was typed since the last search, this sends no request, so coming back doesn't
      // repeat a search.
      dispatch(searchTyped());
    }, [dispatch]),
  );

  function submit() {
    Keyboard.dismiss();
    // Must run before the query is read for the event. The query comes from the store and not from
    // a hook, whose value would date from the last render.
    dispatch(searchTyped());
    searchEvent(selectAlgoliaSearchQuery(store.getState()));
    // Only marks the report as due. It is sent after the response has arrived, while the list may
    // already be open.
    reportEmptySearch();
    openProductList();
  }

  // Outside iOS the header grows with the top inset but is never lower than 90: an inset of 24
  // gives 90, one of 40 gives 100.
  return (
    <View style={styles.screen}>
      <GlobalHeader
        overrideHeight={isIOS() ? 100 : Math.max(90, 60 + top)}
        renderRight={() => (
          // The navigator renders the header outside of this screen's provider.
          <SearchId value={searchId}>
            <View style={styles.bar}>
              <AlgoliaSearchBar isFromSearchBar onSubmitEditing={submit} />
            </View>
          </SearchId>
        )}
      />
      <PageWithChat>
        <SearchBody onSeeAll={submit} />
        <LiveChatFloatingActionButton
          marginBottom={keyboardTop && height - keyboardTop}
          origin="search screen"
        />
      </PageWithChat>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.WHITE },
  bar: { flex: 1 },
});
