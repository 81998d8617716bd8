/*
 * Draws the billing address as a row that can be pressed to change it. The text and the pending
 * state come from the caller, while the row itself reads from the store whether the cart is busy.
 */
import { StyleSheet, Text } from 'react-native';
import { useAppSelector } from '@/core/store/hooks';
import { selectIsPendingCartActions } from '@/features/cart/selectors';
import { PressableWrapper } from '@/ui/buttons/PressableWrapper';
import { useLineLimit } from '@/ui/text/useLineLimit';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { RowEnd } from '../blocks/RowEnd';

interface CheckoutBillingBlockAddressProps {
  /** In one line. */
  address: string;
  isPending: boolean;
  onPress: () => void;
}

export function CheckoutBillingBlockAddress({
  address,
  isPending,
  onPress,
}: CheckoutBillingBlockAddressProps) {
  const lines = useLineLimit();
  const isCartBusy = useAppSelector(selectIsPendingCartActions);
  // Either reason dims the text and blocks presses, but only isPending reaches RowEnd. Other work
  // on the cart therefore shows no loading indicator here.
  const isDisabled = isPending || isCartBusy;
  return (
    <PressableWrapper
      accessibilityRole="button"
      disabled={isDisabled}
      onPress={onPress}
      style={styles.row}
    >
      <Text
        maxFontSizeMultiplier={1.5}
        numberOfLines={lines}
        style={[styles.address, isDisabled && styles.dimmed]}
      >
        {address}
      </Text>
      <RowEnd isPending={isPending} />
    </PressableWrapper>
  );
}

/**
 * The address takes the width that is left over, which keeps RowEnd at the right edge.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.X2,
    minHeight: Spacing.X11,
    paddingHorizontal: Spacing.GUTTER,
  },
  address: { ...BodyTextStyles.medium, flex: 1, color: Colors.GRAY_700 },
  dimmed: { opacity: 0.6 },
});
