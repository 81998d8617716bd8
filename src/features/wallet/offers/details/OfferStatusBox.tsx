/*
 * Prints an offer's status in green if it is active or redeemed, and in the brand color for the
 * other known ones. The text is a polite live region, so a screen reader can announce a status
 * that changes while the page is open.
 */
import { StyleSheet, Text, View } from 'react-native';
import { own } from '@/core/records/own';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { HeadingTextStyles } from '@/ui/theme/type';
import { OfferStatus } from '../status';

const COLORS = {
  [OfferStatus.AVAILABLE]: Colors.BRAND_PRIMARY,
  [OfferStatus.EXPIRED]: Colors.BRAND_PRIMARY,
  [OfferStatus.UPCOMING]: Colors.BRAND_PRIMARY,
  [OfferStatus.ACTIVE]: Colors.GREEN,
  [OfferStatus.REDEEMED]: Colors.GREEN,
};

export function OfferStatusBox({ status }: { status?: string }) {
  // A missing or unlisted status gives no color and therefore no text; the padded white box
  // remains.
  const color = own<string>(COLORS, status);
  return (
    <View style={styles.box}>
      {color && (
        <Text
          accessibilityLiveRegion="polite"
          maxFontSizeMultiplier={1.25}
          style={[styles.text, { color }]}
        >
          Offer {status}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { padding: Spacing.X4, backgroundColor: Colors.WHITE },
  text: { ...HeadingTextStyles.title4, textAlign: 'center' },
});
