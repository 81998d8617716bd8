/*
 * Wraps a saved address in a selectable row and gives the row a spoken label and value, so that
 * addresses in the same street can be told apart by ear. The visible text comes from
 * AddressFormatter.
 */
import { StyleSheet, View } from 'react-native';
import type { AddressDetails } from '@/api/addresses/addressDetails';
import { OptionRow } from '../blocks/OptionRow';
import { AddressFormatter } from './AddressFormatter';

interface CheckoutAddressOptionProps {
  address: AddressDetails & { isSelected: boolean };
  onSelect: (addressId: string) => void;
}

/** A saved address to choose from. */
export function CheckoutAddressOption({ address, onSelect }: CheckoutAddressOptionProps) {
  const { addressId, firstName, lastName, address1, address2, city, isSelected } = address;
  // An address without an id can't be reported to the parent, so pressing it does nothing.
  const select = () => {
    if (addressId) onSelect(addressId);
  };
  return (
    <OptionRow
      isSelected={isSelected}
      label={['Select address', address1].filter(Boolean).join(' of ')}
      onPress={select}
      value={[`${firstName} ${lastName}`.trim(), address2, city].filter(Boolean).join(', ')}
    >
      <View style={styles.address}>
        <AddressFormatter address={address} showPhoneNumber />
      </View>
    </OptionRow>
  );
}

const styles = StyleSheet.create({
  address: { flex: 1 },
});
