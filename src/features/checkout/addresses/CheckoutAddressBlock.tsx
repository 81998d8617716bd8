/*
 * Shows the current address as one pressable row, with the address on the left and RowEnd on the
 * right. The parent owns the data and decides what a press does; this component only combines the
 * two reasons for blocking it.
 */
import { StyleSheet, View } from 'react-native';
import type { AddressDetails } from '@/api/addresses/addressDetails';
import { PressableWrapper } from '@/ui/buttons/PressableWrapper';
import { Spacing } from '@/ui/theme/spacing';
import { RowEnd } from '../blocks/RowEnd';
import { AddressFormatter } from './AddressFormatter';

interface CheckoutAddressBlockProps {
  address?: AddressDetails;
  email?: string;
  disabled?: boolean;
  isPending: boolean;
  onPress: () => void;
}

/** An address that opens the choice of another one when pressed. */
export function CheckoutAddressBlock({
  address,
  email,
  disabled = false,
  isPending,
  onPress,
}: CheckoutAddressBlockProps) {
  // A pending change blocks presses and dims the address just as `disabled` does. The chevron
  // depends on `disabled` alone, so its prop stays the same while a change is pending.
  const isDisabled = disabled || isPending;
  return (
    <PressableWrapper
      accessibilityRole="button"
      disabled={isDisabled}
      onPress={onPress}
      style={styles.row}
    >
      <View style={[styles.address, isDisabled && styles.dimmed]}>
        <AddressFormatter address={address} email={email} />
      </View>
      <RowEnd hasChevron={!disabled} isPending={isPending} />
    </PressableWrapper>
  );
}

/**
 * The address takes all the width that RowEnd leaves, which keeps RowEnd at the right edge.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.X2,
    paddingHorizontal: Spacing.GUTTER,
    paddingVertical: Spacing.X2,
  },
  address: { flex: 1 },
  dimmed: { opacity: 0.7 },
});
