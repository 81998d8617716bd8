/*
 * Sends the shopper to a store for the price: it offers a call if the selected store has a phone
 * number, and otherwise the choice of a store. Ammunition gets an extra note above the button.
 */
import { StyleSheet, Text } from 'react-native';
import { useAppSelector } from '@/core/store/hooks';
import { selectStoreDetailsById } from '@/features/stores/detailsSelectors';
import { useStoreFinder } from '@/features/stores/find/useStoreFinder';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { Icons } from '@/ui/icons/Icons';
import { useCallPhone } from '@/ui/text/useCallPhone';
import { Colors } from '@/ui/theme/colors';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';

/** For products whose price is only available in the store. */
export function PriceInStoreModule({ isAmmo = false }: { isAmmo?: boolean }) {
  // Undefined without store details. An empty number counts as missing too, and both lead to the
  // button for choosing a store.
  const phone = useAppSelector(selectStoreDetailsById)?.phone;
  // Called even without a number, because hooks can't be conditional; the result is used only when
  // there is one.
  const callStore = useCallPhone(phone);
  // Changes the shopper's own store, so unlike `usePickUpStoreFinder` it passes no product.
  const chooseStore = useStoreFinder({ isChangeMyStore: true });
  return (
    <>
      {isAmmo && (
        <Text maxFontSizeMultiplier={1.5} style={styles.note}>
          <Text style={styles.bold}>*Note:</Text> At this time, ammunition is only available for
          purchase in-store. For the most accurate information regarding availability, please
          contact your local QUORVEL
        </Text>
      )}
      {phone ? (
        <GlobalButton
          onPress={callStore}
          renderIcon={(color) => <Icons.Phone color={color} size={20} />}
          title="Contact Your Local Store"
        />
      ) : (
        <GlobalButton onPress={chooseStore} title="Select A Store" />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  note: { ...BodyTextStyles.small, color: Colors.TEXT, textAlign: 'center' },
  bold: { fontFamily: FONT_FAMILY.ROBOTO.BOLD },
});
