import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { RootStackScreens } from '@/core/routes';
import { useAppDispatch, useAppSelector, useParametricSelector } from '@/core/store/hooks';
import { useRead } from '@/core/store/useRead';
import { countOf } from '@/core/text/countOf';
import { selectIsPendingSearchResults } from '@/features/search/state/selectors';
import { FastList } from '@/platform/scrolling/FastList';
import { PageHeader } from '@/ui/headers/PageHeader';
import { Icons } from '@/ui/icons/Icons';
import { LoadingIndicatorOverlay } from '@/ui/loaders/LoadingIndicatorOverlay';
import { useParams } from '@/ui/screens/useParams';
import { useRefreshWhenShown } from '@/ui/screens/useRefreshWhenShown';
import { Heading } from '@/ui/text/Heading';
import { Colors } from '@/ui/theme/colors';
import { LayoutStyles, Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import { SavedListErrorView } from '../lists/SavedListErrorView';
import { getSavedListItems } from '../operations';
import { SavedListItemsScreenActionButton } from '../options/SavedListItemsScreenActionButton';
import {
  selectIsPendingSavedListId,
  selectItemsOfSavedList,
  selectSavedList,
  selectSavedListItemsListStatus,
  selectSavedListlistIds,
} from '../selectors';
import { SavedListItemListCard } from './SavedListItemListCard';

/** Closes the page if the list was deleted, here or on another phone. */
function useCloseWithList(savedListId: string) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const exists = useAppSelector(selectSavedListlistIds).includes(savedListId);
  useEffect(() => {
    if (isFocused && !exists) navigation.goBack();
  }, [navigation, isFocused, exists]);
}

declare module '@/core/routeParams' {
  interface RouteParams {
    [RootStackScreens.SAVED_LIST_ITEMS]: { savedListId: string };
  }
}

/** The items of a list. `useSavedListOpener` loads them. */
export function SavedListItemsScreen() {
  const { savedListId } = useParams<typeof RootStackScreens.SAVED_LIST_ITEMS>();
  useCloseWithList(savedListId);
  useRefreshWhenShown([useRead(getSavedListItems, savedListId)]);
  const list = useParametricSelector(selectSavedList, savedListId);
  const isListBusy = useParametricSelector(selectIsPendingSavedListId, savedListId);
  const isSearching = useAppSelector(selectIsPendingSearchResults);
  return (
    <View style={LayoutStyles.fill}>
      <PageHeader
        renderRight={() => <SavedListItemsScreenActionButton savedListId={savedListId} />}
        title={list?.name || ' '}
      />
      <Items savedListId={savedListId} />
      <LoadingIndicatorOverlay showLoading={isListBusy || isSearching} />
    </View>
  );
}

function Items({ savedListId }: { savedListId: string }) {
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  const status = useParametricSelector(selectSavedListItemsListStatus, savedListId);
  const items = useParametricSelector(selectItemsOfSavedList, savedListId);

  if (status === 'isPending') return null;
  if (status === 'unknown') {
    return <SavedListErrorView onRetry={() => dispatch(getSavedListItems(savedListId))} />;
  }
  return (
    <>
      <Text maxFontSizeMultiplier={1.5} style={styles.count}>
        {countOf(items.length, 'Item')}
      </Text>
      {status === 'isEmpty' ? (
        <SavedListEmptyView />
      ) : (
        <FastList
          contentContainerStyle={{ paddingBottom: bottom }}
          data={items.map(({ itemId }) => itemId)}
          keyExtractor={(id) => id}
          renderItem={({ item }) => (
            <SavedListItemListCard id={item} key={item} savedListId={savedListId} />
          )}
        />
      )}
    </>
  );
}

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
  empty: { gap: Spacing.X3, padding: Spacing.GUTTER_TEXT },
  title: { ...HeadingTextStyles.title4, color: Colors.TEXT },
  text: { ...BodyTextStyles.medium, color: Colors.TEXT_SUBTLE, textAlign: 'center' },
});
