/*
 * Lets the customer pick saved cards, shows their combined balance and starts the merge. The picks
 * live in this screen's state, in the order they were made, while the cards and the pending state
 * come from the store. On each render the picks are checked against the wallet, and the total, the
 * row states and the button are all derived from what remains.
 */
import { useState } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { FormatUtility } from '@/core/format/money';
import { useAppSelector, useParametricSelector } from '@/core/store/hooks';
import { useRead } from '@/core/store/useRead';
import { StringUtility } from '@/core/text/StringUtility';
import { FastList } from '@/platform/scrolling/FastList';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { PageHeader } from '@/ui/headers/PageHeader';
import { buttonSpinner } from '@/ui/loaders/buttonSpinner';
import { BottomBar } from '@/ui/screens/BottomBar';
import { Loaded } from '@/ui/screens/Loaded';
import { Heading } from '@/ui/text/Heading';
import { Colors } from '@/ui/theme/colors';
import { LayoutStyles, Spacing } from '@/ui/theme/spacing';
import { HeadingTextStyles } from '@/ui/theme/type';
import { getGiftCards } from '../operations';
import {
  selectGiftCardsIsPending,
  selectSavedGiftCardIds,
  selectSelectedGiftCardBalanceTotal,
} from '../selectors';
import { GiftCardSelectableRow } from './GiftCardSelectableRow';
import { useMerge } from './useMerge';

/** Moves the balances of several cards to the one that was selected first. */
export function MergeGiftCardsScreen() {
  const ids = useAppSelector(selectSavedGiftCardIds);
  // Blocks the merge button and shows its spinner, which prevents a second merge from being
  // started meanwhile. The count beside the total is hidden for the same time.
  const isPending = useAppSelector(selectGiftCardsIsPending);
  const wallet = useRead(getGiftCards, undefined);
  const merge = useMerge();
  const { height } = useWindowDimensions();
  // The order matters, since the first entry receives the balances. The number is stored with the
  // id so that merging needs no further lookup.
  const [chosen, setChosen] = useState<{ id: string; number: string }[]>([]);
  // A shorter list after filtering means the card was selected, so it is dropped; otherwise it
  // goes to the end. Pressing A, B, A, A gives [A], [A, B], [B], [B, A], so A loses its first
  // place by being deselected. The updater form keeps quick presses from working on an outdated
  // list.
  const toggle = (id: string, number: string) =>
    setChosen((before) => {
      const others = before.filter((card) => card.id !== id);
      return others.length < before.length ? others : [...before, { id, number }];
    });

  // A selected card may have been removed from the wallet since.
  const selected = chosen.filter(({ id }) => ids.includes(id));
  // Derived from `selected`, not `chosen`, so a card that has left the wallet no longer counts.
  // With A, B and C chosen and A gone, the count is 2 and B becomes the first card.
  const selectedIds = selected.map(({ id }) => id);
  const count = selected.length;
  const total = FormatUtility.toCurrency(
    useParametricSelector(selectSelectedGiftCardBalanceTotal, selectedIds),
  );
  // The total and the button sit outside `Loaded` and stay visible when loading fails. `extraData`
  // is there because a press changes the selection but not `ids`, and the rows still have to be
  // redrawn. Merging needs two cards, so with fewer the button is disabled and its title leaves
  // out count and total.
  return (
    <View style={LayoutStyles.fill}>
      <PageHeader backIconVariant="close" title="Edit" />
      <View style={[styles.total, { minHeight: height * 0.15 }]}>
        <Text maxFontSizeMultiplier={1.5} style={HeadingTextStyles.title5}>
          {count > 0 && !isPending ? `Total Selected (${count})` : 'Total Selected'}
        </Text>
        <Text maxFontSizeMultiplier={1.5} style={HeadingTextStyles.title1}>
          {total}
        </Text>
      </View>
      <Loaded failure="Your gift cards didn’t load." isHeld={ids.length > 0} reads={[wallet]}>
        <FastList
          contentContainerStyle={styles.list}
          data={ids}
          extraData={selectedIds}
          keyExtractor={(id) => id}
          ListHeaderComponent={
            <Heading maxFontSizeMultiplier={2} style={styles.heading}>
              {`${StringUtility.pluralizer('Gift Card', 'Gift Cards', ids.length)} (${ids.length}) `}
            </Heading>
          }
          renderItem={({ item }) => (
            <GiftCardSelectableRow
              giftCardId={item}
              handleOnPress={toggle}
              isSelected={selectedIds.includes(item)}
            />
          )}
        />
      </Loaded>
      <BottomBar>
        <GlobalButton
          disabled={count < 2 || isPending}
          onPress={() => merge(selected.map(({ number }) => number))}
          renderIcon={buttonSpinner(isPending)}
          title={count < 2 ? 'Merge Cards' : `Merge ${count} Cards (${total})`}
        />
      </BottomBar>
    </View>
  );
}

/**
 * The total is centred because its box can be taller than its text: at least 15% of the window, so
 * 120 in a window 800 high.
 */
const styles = StyleSheet.create({
  total: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.X1,
    padding: Spacing.X3,
    backgroundColor: Colors.WHITE,
  },
  list: { padding: Spacing.GUTTER },
  heading: { ...HeadingTextStyles.title5, marginVertical: Spacing.X3 },
});
