/*
 * Draws the badge text that `formatProductBadge` makes, and nothing if there is none.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { HeadingTextStyles } from '@/ui/theme/type';
import { formatProductBadge } from '../record/texts';

/** A label on the top left corner of a product's picture. */
export function PlpProductBadge({ productBadge }: { productBadge?: string | null }) {
  const label = formatProductBadge(productBadge);
  // Without this, the colored stripe of `corner` would remain beside an empty label.
  if (!label) return null;
  return (
    <View style={styles.corner}>
      <Text maxFontSizeMultiplier={1.2} numberOfLines={1} style={styles.label}>
        {label}
      </Text>
    </View>
  );
}

/**
 * The badge comes before the picture in the cards, so it needs the `zIndex` to be painted above
 * it. `maxWidth` keeps a long label within the picture.
 */
const styles = StyleSheet.create({
  corner: {
    position: 'absolute',
    top: 0,
    left: 0,
    maxWidth: '100%',
    zIndex: 1,
    borderLeftColor: Colors.BRAND_PRIMARY,
    borderLeftWidth: 3,
  },
  label: { ...HeadingTextStyles.productBadge, paddingHorizontal: Spacing.X2 },
});
