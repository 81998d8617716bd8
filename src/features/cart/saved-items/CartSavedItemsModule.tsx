/*
 * Lists the products of the shopper's first saved list below a header with their count. Each card
 * gets only ids and looks up its own product. Without products the header disappears too, and
 * SavedItemsError decides whether there is a failure to report or nothing to show.
 */
import { StyleSheet, Text, View } from 'react-native';
import { BottomTabs } from '@/core/routes';
import { useAppDispatch, useParametricSelector } from '@/core/store/hooks';
import { useRead } from '@/core/store/useRead';
import { countOf } from '@/core/text/countOf';
import { getSavedListItems, getSavedLists } from '@/features/saved-lists/operations';
import { selectHasSavedListItemsError } from '@/features/saved-lists/selectors';
import { useFirstSavedList } from '@/features/saved-lists/useFirstSavedList';
import { ErrorBox } from '@/ui/controls/ErrorBox';
import { Heading } from '@/ui/text/Heading';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import { SavedListItemCard } from './SavedListItemCard';
import { SavedListScreenButton } from './SavedListScreenButton';

/** The shopper's saved items, which can be added to the cart. */
export function CartSavedItemsModule() {
  const { savedListId, products } = useFirstSavedList();
  const count = products.length;
  // Zero products can also mean an empty list or one that is still loading, so the error component
  // checks for a real failure. While products are present, no error is shown.
  if (count === 0) return <SavedItemsError savedListId={savedListId} />;
  return (
    <View>
      <View style={styles.header}>
        <SavedListScreenButton returnScreen={BottomTabs.CART} />
        <Heading style={styles.title}>My Saved Items</Heading>
        <Text maxFontSizeMultiplier={1.5} style={styles.count}>
          {`${countOf(count, 'Item')} Total`}
        </Text>
      </View>
      {products.map(({ id }) => (
        <SavedListItemCard id={id} key={id} savedListId={savedListId} />
      ))}
    </View>
  );
}

/** Shown if the saved items couldn't be loaded. */
function SavedItemsError({ savedListId }: { savedListId: string }) {
  const dispatch = useAppDispatch();
  // A failed read of the lists only matters while no list is known.
  const isWithoutLists = useRead(getSavedLists, undefined).hasFailed && !savedListId;
  const isWithoutItems = useParametricSelector(selectHasSavedListItemsError, savedListId);
  if (!isWithoutLists && !isWithoutItems) return null;

  function tryAgain() {
    // The lists come first if both failed, since items can't be requested without a list's id.
    if (isWithoutLists) dispatch(getSavedLists());
    else dispatch(getSavedListItems(savedListId));
  }
  return (
    <ErrorBox
      actionTitle="Try Again?"
      message="There was an issue getting your saved items"
      onPress={tryAgain}
    />
  );
}

/**
 * The title takes the free width and pushes the count to the far end; the row may wrap when large
 * text doesn't fit.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: Spacing.X2,
    padding: Spacing.GUTTER,
    backgroundColor: Colors.WHITE,
  },
  title: { ...HeadingTextStyles.title4, flex: 1, color: Colors.TEXT },
  count: { ...BodyTextStyles.small, color: Colors.TEXT_SUBTLE },
});
