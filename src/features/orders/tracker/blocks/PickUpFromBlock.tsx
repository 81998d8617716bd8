/*
 * Shows where the order is waiting, with the store's hours and a link that opens the address in a
 * map. Address and hours both come from the tracked order, so nothing is loaded or computed here
 * beyond joining the lines.
 */
import { StyleSheet, Text, View } from 'react-native';
import { openMap } from '@/core/links/openMap';
import { fullAddress } from '@/features/stores/detailsSelectors';
import { Tappable } from '@/ui/buttons/Tappable';
import { PageDivider } from '@/ui/headers/PageDivider';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { ICON_HIT_SLOP, Spacing } from '@/ui/theme/spacing';
import { OrderTrackerStyles } from '../OrderTrackerStyles';
import type { TrackedOrder } from '../trackedOrder';

export function PickUpFromBlock({ order, storeHours }: TrackedOrder) {
  // An order may have no pickup address, for example if its next pickup is at a store that isn't
  // listed. The whole block goes then, because the directions link needs the address too.
  if (!order.pickupAddress) return null;
  const { fullName, address1, address2, city, stateCode, zip } = order.pickupAddress;
  // Drops an empty `address1` or `address2`, so that no blank line appears. The last entry
  // contains a comma and is kept in any case: '12 Elm St', '' and the city line give two lines,
  // not three.
  const lines = [address1, address2, `${city}, ${stateCode} ${zip}`].filter(Boolean);
  return (
    <View style={OrderTrackerStyles.block}>
      <PageDivider paddingTop={Spacing.X2} title="Picking Up From" />
      <Text maxFontSizeMultiplier={1.5} style={OrderTrackerStyles.bold}>
        {fullName}
      </Text>
      <Text maxFontSizeMultiplier={1.5} style={OrderTrackerStyles.text}>
        {lines.join('\n')}
      </Text>
      <Tappable
        accessibilityLabel="get directions"
        accessibilityRole="link"
        hitSlop={ICON_HIT_SLOP}
        onPress={() => openMap(fullAddress(order.pickupAddress))}
        style={styles.directions}
      >
        <Icons.Navigation color={Colors.BRAND_PRIMARY} />
        <Text
          maxFontSizeMultiplier={1.5}
          style={[OrderTrackerStyles.text, OrderTrackerStyles.link]}
        >
          Get Directions
        </Text>
      </Tappable>
      <Text maxFontSizeMultiplier={2} style={OrderTrackerStyles.text}>
        {storeHours}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  directions: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.X2,
  },
});
