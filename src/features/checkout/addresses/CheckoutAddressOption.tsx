import { StyleSheet, View } from 'react-native';
import type { AddressDetails } from '@/api/addresses/addressDetails';
import { PressableWrapper } from '@/ui/buttons/PressableWrapper';
import { RadioButton } from '@/ui/controls/RadioButton';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { AddressFormatter } from './AddressFormatter';

interface CheckoutAddressOptionProps {
  address: AddressDetails & { isSelected: boolean };
  onSelect: (addressId: string) => void;
}

/** One saved address. */
export function CheckoutAddressOption({ address, onSelect }: CheckoutAddressOptionProps) {
  const { addressId, address1, isSelected } = address;
  const select = () => {
    if (addressId) onSelect(addressId);
  };
  return (
    <PressableWrapper
      accessibilityLabel={['Select address', address1].filter(Boolean).join(' of ')}
      accessibilityState={{ selected: isSelected }}
      onPress={select}
      style={styles.row}
    >
      <RadioButton isSelected={isSelected} label="Address" onPress={select} />
      <View style={styles.address}>
        <AddressFormatter address={address} showPhoneNumber />
      </View>
    </PressableWrapper>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.X4,
    paddingHorizontal: Spacing.GUTTER,
    paddingVertical: Spacing.X3,
    borderTopWidth: 1,
    borderTopColor: Colors.GRAY_100,
  },
  address: { flex: 1 },
});
