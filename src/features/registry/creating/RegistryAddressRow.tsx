/*
 * Draws one saved address as a radio button with its text, next to an Edit link that opens the
 * address on another screen. The row keeps no selection of its own: the parent says whether it's
 * selected and reacts to `onPress`.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { selectRestrictEmployeeShippingAddressEnabled } from '@/api/account/selectors';
import { type AddressDetails, linesOf } from '@/api/addresses/addressDetails';
import { RegistryStackScreens } from '@/core/routes';
import { useAppSelector } from '@/core/store/hooks';
import { Tappable } from '@/ui/buttons/Tappable';
import { RadioButton } from '@/ui/controls/RadioButton';
import { Colors } from '@/ui/theme/colors';
import { hitSlop, Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';

interface RegistryAddressRowProps {
  address: AddressDetails;
  isSelected: boolean;
  /**
   * Goes to both the radio button and the area around it, so it should merely select. A handler
   * that toggles would depend on which of them reports the press.
   */
  onPress: () => void;
}

/** A saved address, which can be selected or edited. */
export function RegistryAddressRow({ address, isSelected, onPress }: RegistryAddressRowProps) {
  const navigation = useNavigation();
  // The restriction hides the Edit link, but the address can still be selected.
  const mayEdit = !useAppSelector(selectRestrictEmployeeShippingAddressEnabled);
  // Joined twice below: with commas as the label of the radio button, and with line breaks as the
  // visible text. Tests find a row by the start of that label, such as "12 Larch Lane".
  const lines = linesOf(address);
  return (
    <View style={styles.row}>
      <Tappable accessible={false} onPress={onPress} style={styles.choice}>
        <RadioButton isSelected={isSelected} label={lines.join(', ')} onPress={onPress} />
        <Text maxFontSizeMultiplier={2} style={styles.text}>
          {lines.join('\n')}
        </Text>
      </Tappable>
      {mayEdit && (
        <Tappable
          accessibilityLabel="edit address"
          accessibilityRole="button"
          aria-valuetext={address.address1}
          hitSlop={hitSlop(20)}
          onPress={() =>
            navigation.navigate(RegistryStackScreens.REGISTRY_EDIT_ADDRESS, {
              id: address.addressId,
            })
          }
        >
          <Text maxFontSizeMultiplier={1.5} style={styles.edit}>
            Edit
          </Text>
        </Tappable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.X4,
    paddingVertical: Spacing.X4,
    borderBottomWidth: 1,
    borderBottomColor: Colors.GRAY_100,
  },
  choice: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: Spacing.X4 },
  text: { ...BodyTextStyles.medium, flex: 1, color: Colors.TEXT },
  edit: { ...BodyTextStyles.small, color: Colors.BRAND_PRIMARY },
});
