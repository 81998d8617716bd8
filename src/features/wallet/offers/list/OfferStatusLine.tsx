/*
 * Shows the status of an offer in its color, or a check mark with "Applied to cart" for an active
 * offer that is on the cart. Being on the cart comes from the cart's state, not from the offer.
 */
import { StyleSheet, Text, View } from 'react-native';
import { own } from '@/core/records/own';
import { useParametricSelector } from '@/core/store/hooks';
import { selectIsOfferOnCart } from '@/features/cart/offers/selectors';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { HeadingTextStyles } from '@/ui/theme/type';
import { OfferStatus } from '../status';

/**
 * Also serves as the list of known statuses: one without a color here isn't shown.
 */
const COLORS = {
  [OfferStatus.AVAILABLE]: Colors.TEXT,
  [OfferStatus.ACTIVE]: Colors.TEXT,
  [OfferStatus.REDEEMED]: Colors.GREEN,
  [OfferStatus.EXPIRED]: Colors.BRAND_PRIMARY,
  [OfferStatus.UPCOMING]: Colors.BRAND_PRIMARY,
};

export function OfferStatusLine({ offerKey, status }: { offerKey: string; status?: string }) {
  const isOnCart = useParametricSelector(selectIsOfferOnCart, offerKey);
  const color = own<string>(COLORS, status);
  // A missing or unknown status has no color, so the line disappears.
  if (!color) return null;
  // Both conditions must hold for the check mark. A redeemed offer still on the cart reads
  // "Redeemed".
  if (status !== OfferStatus.ACTIVE || !isOnCart) {
    return (
      <Text maxFontSizeMultiplier={1.5} style={[styles.status, { color }]}>
        {status}
      </Text>
    );
  }
  return (
    <View style={styles.applied}>
      <Icons.Check color={Colors.GREEN} size={20} />
      <Text maxFontSizeMultiplier={1.5} style={[styles.status, { color: Colors.GREEN }]}>
        Applied to cart
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  status: { ...HeadingTextStyles.title7, fontSize: 13 },
  applied: { flexDirection: 'row', alignItems: 'center', gap: Spacing.X1 },
});
