/*
 * Fills the gift card sheet with the remaining order balance, a scrolling list of cards and a row
 * for adding another. Each row changes the cart itself and then calls back, which lets the sheet
 * close when its last card may vanish. `requestClose` comes from the parent and is also used when
 * the shopper leaves to add a card.
 */
import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { CheckoutStackScreens } from '@/core/routes';
import { useAppSelector } from '@/core/store/hooks';
import {
  selectIsGiftCardOnlyPurchase,
  selectRemainingBalance,
} from '@/features/cart/payment/selectors';
import { selectGiftCardsData } from '@/features/wallet/gift-cards/paying';
import { selectHasSavedGiftCards } from '@/features/wallet/gift-cards/selectors';
import { AddRow } from '@/ui/buttons/AddRow';
import { usePaddingBottom } from '@/ui/sheets/usePaddingBottom';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';
import { CheckoutGiftCardSheetOptionRow } from './CheckoutGiftCardSheetOptionRow';
import { selectGiftCardsBlockState } from './selectors';

/** The shopper's gift cards, each with a switch, and a button to add another one. */
export function CheckoutGiftCardSheetOptions({ requestClose }: { requestClose: () => void }) {
  // When gift cards are being bought, the row for a new card is left out, so without any cards the
  // sheet would hold nothing to act on.
  const isForGiftCards = useAppSelector(selectIsGiftCardOnlyPurchase);
  const hasSavedCards = useAppSelector(selectHasSavedGiftCards);
  // `closeAfterLast` reads this list as it was rendered, before the toggle takes effect. A length
  // of 1 therefore means that the toggled card is the only one listed.
  const cards = useAppSelector(selectGiftCardsData);
  const paddingBottom = usePaddingBottom();

  /** Some cards disappear when they are switched off, which may leave the sheet empty. */
  const closeAfterLast = () =>
    (isForGiftCards || !hasSavedCards) && cards.length === 1 && requestClose();
  return (
    <View style={[styles.sheet, { paddingBottom }]}>
      <CheckoutGiftCardSheetOptionsBalance />
      <ScrollView style={styles.cards}>
        {cards.map((card) => (
          <CheckoutGiftCardSheetOptionRow card={card} key={card.number} onSelect={closeAfterLast} />
        ))}
      </ScrollView>
      {!isForGiftCards && <NewGiftCard requestClose={requestClose} />}
    </View>
  );
}

/**
 * Reads the balance in its own component, so this text subscribes to it separately from the list.
 * The selected value is shown as it comes, without formatting here.
 */
const CheckoutGiftCardSheetOptionsBalance = () => (
  <Text maxFontSizeMultiplier={1.5} style={styles.balance}>
    Remaining Order Balance:{' '}
    <Text style={styles.amount}>{useAppSelector(selectRemainingBalance)}</Text>
  </Text>
);

function NewGiftCard({ requestClose }: { requestClose: () => void }) {
  const navigation = useNavigation();
  const isWaiting = useAppSelector((state) => selectGiftCardsBlockState(state) === 'shipping');

  // Navigation is requested first, then the sheet is asked to close, so the shopper doesn't come
  // back to an open sheet.
  function add() {
    navigation.navigate(CheckoutStackScreens.APPLY_GIFT_CARD);
    requestClose();
  }
  return (
    <AddRow
      accessibilityLabel="add new gift card"
      disabled={isWaiting}
      onPress={add}
      style={styles.add}
      title="Add a new gift card"
    />
  );
}

/**
 * The sheet and its list may both shrink, so a long list scrolls instead of pushing the add row
 * out. Without growth, a short list takes only the height of its cards.
 */
const styles = StyleSheet.create({
  sheet: { flexShrink: 1 },
  balance: {
    ...BodyTextStyles.small,
    marginBottom: Spacing.X4,
    marginHorizontal: Spacing.GUTTER,
    color: Colors.GRAY_500,
    textAlign: 'center',
  },
  amount: { fontFamily: FONT_FAMILY.ROBOTO.MEDIUM },
  cards: { flexGrow: 0, flexShrink: 1 },
  add: { borderTopWidth: 1, borderBottomWidth: 1 },
});
