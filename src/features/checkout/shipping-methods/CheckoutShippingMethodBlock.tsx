/*
 * Shows the order's shipping method as a row that opens a sheet of options, with an expandable
 * note above it if some products have a surcharge. What it draws follows from selectors on the
 * store; its own state is only whether the sheet is open. The row can be visible and still
 * disabled, for example while the cart is changing.
 */
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store/hooks';
import { selectShippingAddressToDisplay } from '@/features/cart/addresses/selectors';
import { selectIsShippingToRegistrant } from '@/features/cart/registry/selectors';
import { selectIsPendingCartActions } from '@/features/cart/selectors';
import {
  selectProductsWithShippingSurcharge,
  selectShippingMethodDeliveryDates,
  selectShippingMethodToDisplay,
} from '@/features/cart/shipping/selectors';
import { PressableWrapper } from '@/ui/buttons/PressableWrapper';
import { ExpandableBox } from '@/ui/controls/ExpandableBox';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { useSheet } from '@/ui/sheets/useSheet';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { RowEnd } from '../blocks/RowEnd';
import { CheckoutShippingMethodDisplayLabel } from './CheckoutShippingMethodDisplayLabel';
import { CheckoutShippingMethods } from './CheckoutShippingMethods';
import { CheckoutShippingSurchargeBlock } from './CheckoutShippingSurchargeBlock';
import { CheckoutShippingSurchargeToggleRow } from './CheckoutShippingSurchargeToggleRow';
import { shippingMethodName, spokenDetails } from './methodName';
import {
  selectIsPendingShippingMethods,
  selectShippingMethodDisplayState,
  selectShippingMethods,
} from './selectors';

/** The order's shipping method, which can be changed. */
export function CheckoutShippingMethodBlock() {
  const { showSheet, openSheet, closeSheet } = useSheet();
  const address = useAppSelector(selectShippingAddressToDisplay);
  const isToRegistrant = useAppSelector(selectIsShippingToRegistrant);
  const displayState = useAppSelector(selectShippingMethodDisplayState);
  const method = useAppSelector(selectShippingMethodToDisplay);
  const dates = useAppSelector(selectShippingMethodDeliveryDates);
  // Comparing the length inside the selector gives a boolean, so this hook causes a redraw only
  // when the answer flips, not whenever the list is a new array. hasSurcharge below works the same
  // way.
  const hasMethods = useAppSelector((state) => selectShippingMethods(state).length > 0);
  const isPending = useAppSelector(selectIsPendingShippingMethods);
  const isCartBusy = useAppSelector(selectIsPendingCartActions);
  const hasSurcharge = useAppSelector(
    (state) => selectProductsWithShippingSurcharge(state).length > 0,
  );
  // An address counts only if it has a first line. Shipping to the registrant counts without one,
  // as the cart may not show that address. With neither, the block is hidden whatever the display
  // state is.
  if (displayState === 'none' || !(address?.address1 || isToRegistrant)) return null;

  // One of the four reasons is enough. With 'sameday' the row stays visible but dimmed, even if
  // there are methods to choose from. Without methods it also loses its RowEnd.
  const isDisabled = !hasMethods || displayState === 'sameday' || isPending || isCartBusy;
  // Screen readers get a fixed label for the row, and the method's name, price and dates as its
  // value. Without a method there is no value.
  return (
    <View style={styles.block}>
      {hasSurcharge && (
        <View style={styles.surcharge}>
          <ExpandableBox
            renderBodyComponent={() => <CheckoutShippingSurchargeBlock />}
            renderToggleComponent={(close, open, isOpen) => (
              <CheckoutShippingSurchargeToggleRow onPress={isOpen ? close : open} />
            )}
          />
        </View>
      )}
      <PressableWrapper
        accessibilityLabel="select shipping method"
        accessibilityRole="button"
        aria-valuetext={
          method && `${shippingMethodName(method.name)}, ${spokenDetails(method.price, dates)}`
        }
        disabled={isDisabled}
        onPress={openSheet}
        style={[styles.row, isDisabled && styles.dimmed]}
      >
        <View style={styles.label}>
          <CheckoutShippingMethodDisplayLabel />
        </View>
        {hasMethods && <RowEnd isPending={isPending} />}
      </PressableWrapper>
      {showSheet && (
        <BottomSheet
          onClose={closeSheet}
          renderComponent={(close) => <CheckoutShippingMethods requestClose={close} />}
          title="Shipping Options"
        />
      )}
    </View>
  );
}

/**
 * The row has a minimum height, so it can grow with enlarged text. The label takes the free width,
 * which keeps RowEnd at the far edge.
 */
const styles = StyleSheet.create({
  block: { borderTopWidth: 1, borderTopColor: Colors.GRAY_100 },
  surcharge: { paddingHorizontal: Spacing.GUTTER, paddingTop: Spacing.X2 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.X2,
    minHeight: Spacing.X14,
    paddingHorizontal: Spacing.GUTTER,
    paddingVertical: Spacing.X2,
  },
  label: { flex: 1 },
  dimmed: { opacity: 0.6 },
});
