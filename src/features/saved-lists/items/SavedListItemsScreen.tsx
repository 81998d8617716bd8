/*
 * Shows the items of one saved list below a header with the list's name and actions. The screen
 * reads the items and passes that read to `Items`, which chooses between failure, empty view and
 * rows. Rows receive only an item's id and select their own data. Meanwhile `useCloseWithList`
 * watches the shopper's lists and leaves the page once this one is no longer among them.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { RootStackScreens } from '@/core/routes';
import { useAppSelector, useParametricSelector } from '@/core/store/hooks';
import { type Read, useRead } from '@/core/store/useRead';
import { countOf } from '@/core/text/countOf';
import { selectIsPendingSearchResults } from '@/features/search/state/selectors';
import { FastList } from '@/platform/scrolling/FastList';
import { PageHeader } from '@/ui/headers/PageHeader';
import { Icons } from '@/ui/icons/Icons';
import { LoadingIndicatorOverlay } from '@/ui/loaders/LoadingIndicatorOverlay';
import { Loaded } from '@/ui/screens/Loaded';
import { useParams } from '@/ui/screens/useParams';
import { Heading } from '@/ui/text/Heading';
import { Colors } from '@/ui/theme/colors';
import { LayoutStyles, Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import { SAVED_LISTS_FAILURE, SavedListErrorView } from '../lists/SavedListErrorView';
import { getSavedListItems, getSavedLists } from '../operations';
import { SavedListItemsScreenActionButton } from '../options/SavedListItemsScreenActionButton';
import {
  selectIsPendingSavedListId,
  selectItemsOfSavedList,
  selectSavedList,
  selectSavedListlistIds,
} from '../selectors';
import { SavedListItemListCard } from './SavedListItemListCard';

/** Closes the page if the list was deleted, here or on another phone. */
function useCloseWithList(savedListId: string) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  // After a lost session, the lists are missing until they have been loaded again.
  const { isKnown } = useRead(getSavedLists, undefined);
  // A missing id counts only when the lists are known. Without that condition, the page would
  // close while they are still loading.
  const isGone = !useAppSelector(selectSavedListlistIds).includes(savedListId) && isKnown;
  useEffect(() => {
    // While another page is on top, nothing happens. The effect depends on `isFocused`, so it runs
    // again when the shopper returns and closes the page then.
    if (isFocused && isGone) navigation.goBack();
  }, [navigation, isFocused, isGone]);
}

declare module '@/core/routeParams' {
  interface RouteParams {
    [RootStackScreens.SAVED_LIST_ITEMS]: {
      savedListId: string;
      /** The item whose page the shopper returns from. The list starts there. */
      openedSku?: string;
    };
  }
}

/** The items of a list. `useSavedListOpener` loads them. */
export function SavedListItemsScreen() {
  const { savedListId } = useParams<typeof RootStackScreens.SAVED_LIST_ITEMS>();
  useCloseWithList(savedListId);
  const list = useParametricSelector(selectSavedList, savedListId);
  const items = useRead(getSavedListItems, savedListId);
  // True while an operation on this list is pending. The overlay uses it only once the items are
  // known, so that it doesn't cover the first load, which `Loaded` handles. A pending search shows
  // the overlay in any case.
  const isListBusy = useParametricSelector(selectIsPendingSavedListId, savedListId);
  const isSearching = useAppSelector(selectIsPendingSearchResults);
  return (
    <View style={LayoutStyles.fill}>
      <PageHeader
        renderRight={() => <SavedListItemsScreenActionButton savedListId={savedListId} />}
        title={list?.name || ' '}
      />
      <Items read={items} savedListId={savedListId} />
      <LoadingIndicatorOverlay showLoading={(isListBusy && items.isKnown) || isSearching} />
    </View>
  );
}

/** Rows have 130 to 190 points, depending on their texts. */
const ROW_HEIGHT = 160;

/**
 * Takes the read from the screen, which needs it for the overlay too. The row height passed to the
 * list is an estimate, the middle of the range: (130 + 190) / 2 = 160.
 */
function Items({ savedListId, read }: { savedListId: string; read: Read }) {
  const { bottom } = useSafeAreaInsets();
  const { openedSku } = useParams<typeof RootStackScreens.SAVED_LIST_ITEMS>();
  const items = useParametricSelector(selectItemsOfSavedList, savedListId);
  const hasItems = items.length > 0;
  // Gives -1 if no item has the opened SKU, for example because it was deleted on its page. Both
  // -1 and 0 mean starting at the top, so only a higher index is passed on: the fourth item gives
  // 3. If two items share a SKU, the first one counts.
  const firstIndex = items.findIndex(({ sku }) => sku === openedSku);
  return (
    <Loaded
      failure={SAVED_LISTS_FAILURE}
      isHeld={hasItems}
      reads={[read]}
      renderFailure={(tryAgain) => <SavedListErrorView onRetry={tryAgain} />}
    >
      <Text maxFontSizeMultiplier={1.5} style={styles.count}>
        {countOf(items.length, 'Item')}
      </Text>
      {hasItems ? (
        <FastList
          contentContainerStyle={[styles.items, { paddingBottom: bottom }]}
          data={items.map(({ itemId }) => itemId)}
          heightOf={() => ROW_HEIGHT}
          initialScrollIndex={firstIndex > 0 ? firstIndex : undefined}
          keyExtractor={(id) => id}
          renderItem={({ item }) => (
            <SavedListItemListCard id={item} key={item} savedListId={savedListId} />
          )}
        />
      ) : (
        <SavedListEmptyView />
      )}
    </Loaded>
  );
}

/**
 * Replaces the rows when the list has no items; the count above it remains.
 */
const SavedListEmptyView = () => (
  <View style={[LayoutStyles.center, styles.empty]}>
    <Icons.Heart color={Colors.GRAY_350} size={32} />
    <Heading style={styles.title}>No Saved Items</Heading>
    <Text maxFontSizeMultiplier={1.5} style={styles.text}>
      {'When you save products\nthey will appear here.'}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  count: {
    ...BodyTextStyles.small,
    paddingVertical: Spacing.X3,
    paddingHorizontal: Spacing.GUTTER,
    color: Colors.TEXT_SUBTLE,
  },
  items: { flexGrow: 1, backgroundColor: Colors.WHITE },
  empty: { gap: Spacing.X3, padding: Spacing.GUTTER_TEXT },
  title: { ...HeadingTextStyles.title4, color: Colors.TEXT },
  text: { ...BodyTextStyles.medium, color: Colors.TEXT_SUBTLE, textAlign: 'center' },
});
