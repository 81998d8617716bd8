/*
 * Shows what a shopper needs to hand products in at a store: a scannable reference, and the
 * store's name and hours if known. It requests the order itself, but only reads the returns from
 * the store, so another component must have requested those. Until then the order number stands in
 * for the return's reference.
 */
import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useAppDispatch, useParametricSelector } from '@/core/store/hooks';
import { useStoreHours } from '@/features/stores/hours/useStoreHours';
import { Barcode } from '@/platform/Barcode';
import { SectionHeader } from '@/ui/headers/SectionHeader';
import { LoadingIndicator } from '@/ui/loaders/LoadingIndicator';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { selectOrderDetails } from '../../details/selectors';
import { selectIsPendingOrderId } from '../../history/selectors';
import { getOrder } from '../../operations';
import { selectStoreIdByOrderNumber } from '../../tracker/pickupStore';
import { selectPrimaryRMA } from '../selectors';

/**
 * Also the minimum height of the box around the barcode, so the loader takes up at least as much
 * room as the bars.
 */
const BARCODE_HEIGHT = 100;

/** Shows a barcode for the customer service desk, and the name and hours of the store. */
export function StoreReturnDetailsBlock({ orderNumber }: { orderNumber: string }) {
  const dispatch = useAppDispatch();
  const { pickupAddress } = useParametricSelector(selectOrderDetails, orderNumber);
  // While this is true a loader replaces the barcode, but the "Order #" line below is still drawn.
  const isPending = useParametricSelector(selectIsPendingOrderId, orderNumber);
  // Undefined while the returnable items aren't loaded, and also when every return of the order
  // has been received.
  const rma = useParametricSelector(selectPrimaryRMA, orderNumber);
  // An empty referenceId falls back to the order number as well, which ?? wouldn't do. The
  // barcode, its caption and the "Order #" line share this value, so they can't disagree.
  const reference = rma?.referenceId || orderNumber;
  const storeId = useParametricSelector(selectStoreIdByOrderNumber, orderNumber);
  const hours = useStoreHours(storeId);
  useEffect(() => {
    // An empty order number requests nothing. A changed one requests the new order.
    if (orderNumber) dispatch(getOrder({ payload: orderNumber }));
  }, [dispatch, orderNumber]);
  return (
    <View style={styles.block}>
      <SectionHeader title="return to store" />
      <View style={styles.barcode}>
        {isPending ? (
          <LoadingIndicator />
        ) : (
          <>
            <Barcode height={BARCODE_HEIGHT} moduleWidth={2} value={reference} />
            <Text maxFontSizeMultiplier={1.5} style={styles.text}>
              {reference}
            </Text>
          </>
        )}
      </View>
      <Text maxFontSizeMultiplier={1.5} style={styles.text}>
        {`Order #${reference}`}
      </Text>
      <Text maxFontSizeMultiplier={1.5} style={styles.text}>
        Take your item(s) to the customer service desk and show them this barcode.
      </Text>
      {pickupAddress?.fullName ? (
        <View>
          <Text maxFontSizeMultiplier={1.5} style={styles.text}>
            {pickupAddress.fullName}
          </Text>
          {hours && (
            <Text maxFontSizeMultiplier={1.5} style={[styles.text, styles.hours]}>
              {hours}
            </Text>
          )}
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    alignItems: 'center',
    gap: Spacing.X3,
    padding: Spacing.GUTTER,
    backgroundColor: Colors.WHITE,
  },
  barcode: { justifyContent: 'center', minHeight: BARCODE_HEIGHT },
  text: { ...BodyTextStyles.medium, textAlign: 'center' },
  hours: { color: Colors.GREEN },
});
