/*
 * Lays out the row that applied and pending offers share: name, note and remove button on one
 * side, the children on the other. The button dispatches removeOfferFromCart with offerKey, and
 * the same key is looked up in the store to tell whether a removal is under way. Until it ends,
 * the row is faded, the button is disabled and a loading indicator replaces the children.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { addToast } from '@/core/messages/toasts';
import { useAppDispatch, useParametricSelector } from '@/core/store/hooks';
import { removeOfferFromCart } from '@/features/wallet/offers/operations';
import { TextButton } from '@/ui/buttons/TextButton';
import { LoadingIndicator } from '@/ui/loaders/LoadingIndicator';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';
import { selectIsOfferPending } from './selectors';

interface OfferRowProps {
  /** The key under which the cart lists the offer. */
  offerKey: string;
  /**
   * Also goes into the button's accessibility label, which tells the buttons of several rows
   * apart.
   */
  name: string;
  /** Whether the offer no longer counts. */
  isVoid?: boolean;
  /** Shown below the name. */
  note?: ReactNode;
  /** Shows the discount. */
  children?: ReactNode;
}

/** An offer on the cart, with a button to remove it. */
export function OfferRow({ offerKey, name, isVoid = false, note, children }: OfferRowProps) {
  const dispatch = useAppDispatch();
  // Read from the store rather than kept in local state, so the row recovers by itself as soon as
  // the key leaves isPendingOfferIds, also after a failure.
  const isLeaving = useParametricSelector(selectIsOfferPending, offerKey);

  const remove = () =>
    dispatch(
      removeOfferFromCart({
        payload: offerKey,
        // The row itself shows no error, so this toast is what tells the customer that the offer
        // is still on the cart.
        onError: () => dispatch(addToast({ message: 'Unable to remove offer. Please try again.' })),
      }),
    );
  return (
    <View style={[styles.row, isLeaving && styles.leaving]}>
      <View style={styles.offer}>
        <Text maxFontSizeMultiplier={1.5} style={[styles.name, isVoid && styles.void]}>
          {name}
        </Text>
        {note}
        <TextButton
          accessibilityLabel={`Remove ${name} from cart`}
          disabled={isLeaving}
          onPress={remove}
          size="small"
          title="Remove offer"
          underline
        />
      </View>
      {isLeaving ? <LoadingIndicator /> : children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.X3,
    paddingVertical: Spacing.X3,
    borderTopWidth: 1,
    borderColor: Colors.NEUTRAL,
  },
  leaving: { opacity: 0.6 },
  offer: { flex: 1, gap: Spacing.X1 },
  name: { ...BodyTextStyles.medium, color: Colors.TEXT, fontFamily: FONT_FAMILY.ROBOTO.MEDIUM },
  void: { color: Colors.BRAND_PRIMARY, textDecorationLine: 'line-through' },
});
