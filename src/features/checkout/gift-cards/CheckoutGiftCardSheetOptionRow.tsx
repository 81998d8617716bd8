/*
 * Shows one gift card with its balance and a switch that adds it to the cart's payments or removes
 * it. The switch changes nothing locally: it dispatches an operation, and the store's pending and
 * selected states decide what it shows. The parent hears of each toggle through `onSelect`.
 */
import { StyleSheet, Text, View } from 'react-native';
import { FormatUtility } from '@/core/format/money';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { addGiftCardToCart, removeGiftCardFromCart } from '@/features/cart/payment/operations';
import {
  selectGiftCardDisabled,
  selectIsGiftCardChangePending,
} from '@/features/cart/payment/selectors';
import { selectIsPendingCartActions } from '@/features/cart/selectors';
import type { PayingCard } from '@/features/wallet/gift-cards/paying';
import { Picture } from '@/platform/Picture';
import { ToggleSwitchValue } from '@/ui/controls/ToggleSwitchValue';
import { useLoadingIndicatorDelay } from '@/ui/loaders/useLoadingIndicatorDelay';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';
import { selectGiftCardsBlockState } from './selectors';

interface CheckoutGiftCardSheetOptionRowProps {
  card: PayingCard;
  /** Called each time the card is switched on or off. */
  onSelect: () => void;
}

/** A gift card with a switch to pay with it. */
export function CheckoutGiftCardSheetOptionRow({
  card,
  onSelect,
}: CheckoutGiftCardSheetOptionRowProps) {
  const { balance, id, imageUrl, isDigitalRewardsCard, isSelected, number } = card;
  const dispatch = useAppDispatch();
  // Pending state of this card alone, looked up by its number; `isCartBusy` below blocks the
  // switch for other cart actions too.
  const isChanging = useAppSelector((state) => selectIsGiftCardChangePending(state, number));
  const isCartBusy = useAppSelector(selectIsPendingCartActions);
  const isCovered = useAppSelector(selectGiftCardDisabled);
  const isWaiting = useAppSelector((state) => selectGiftCardsBlockState(state) === 'shipping');
  // Used for the loading display only. The position of the switch follows `isChanging` itself, so
  // it doesn't wait for this delay.
  const showsLoading = useLoadingIndicatorDelay(isChanging);

  // Removal needs the payment's id as well as the card number, while adding sends the number with
  // a null PIN. `onSelect` runs right after the dispatch, without waiting for the operation to
  // succeed.
  function toggle() {
    if (isSelected) dispatch(removeGiftCardFromCart({ paymentId: id, cardNumber: number }));
    else dispatch(addGiftCardToCart({ giftCardNumber: number, giftCardPin: null }));
    onSelect();
  }
  const kind = isDigitalRewardsCard ? 'Rewards Card' : 'Gift Card';
  // While a change is pending the switch shows the opposite of `isSelected`, which still holds the
  // old state: a card being added already appears on, and goes back to off if the operation ends
  // without selecting it. `isCovered` blocks only cards that are off, so a card in use can still
  // be removed. A balance of zero disables the switch either way.
  return (
    <View style={styles.row}>
      <Picture source={{ uri: imageUrl }} style={styles.picture} />
      <Text maxFontSizeMultiplier={1.5} style={styles.text}>
        <Text style={styles.amount}>{FormatUtility.toCurrency(balance)}</Text> {kind}
      </Text>
      <ToggleSwitchValue
        spokenLabel={`Pay with ${kind}, ${FormatUtility.toCurrency(balance)}`}
        disabled={isCartBusy || !balance || (!isSelected && isCovered) || isWaiting}
        isPending={showsLoading}
        onToggle={toggle}
        value={isChanging ? !isSelected : isSelected}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.X3,
    minHeight: Spacing.X14,
    paddingHorizontal: Spacing.GUTTER,
    paddingVertical: Spacing.X2,
  },
  picture: { width: 49, height: 28 },
  text: { ...BodyTextStyles.medium, flex: 1, color: Colors.TEXT },
  amount: { fontFamily: FONT_FAMILY.ROBOTO.MEDIUM },
});
