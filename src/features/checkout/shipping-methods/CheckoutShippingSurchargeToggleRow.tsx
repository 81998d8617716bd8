/*
 * Shows an underlined, tappable notice that a shipping surcharge applies. It keeps no state of its
 * own: the parent gets each press through onPress and decides what to show or hide. The hit slop
 * widens the touch area beyond the small text.
 */
import { StyleSheet, Text } from 'react-native';
import { Tappable } from '@/ui/buttons/Tappable';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { Spacing, TEXT_HIT_SLOP } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';

export const CheckoutShippingSurchargeToggleRow = ({ onPress }: { onPress: () => void }) => (
  <Tappable
    accessibilityLabel="toggle shipping surcharge breakdown box"
    accessibilityRole="button"
    hitSlop={TEXT_HIT_SLOP}
    onPress={onPress}
    style={styles.row}
  >
    <Icons.CircleInfo color={Colors.BRAND_PRIMARY} size={15} />
    <Text maxFontSizeMultiplier={1.5} style={styles.text}>
      Shipping Surcharge Applies
    </Text>
  </Tappable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.X1 },
  text: {
    ...BodyTextStyles.small,
    color: Colors.BRAND_PRIMARY,
    textDecorationLine: 'underline',
  },
});
