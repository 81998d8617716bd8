import { StyleSheet, Text } from 'react-native';
import { FeatureFlag } from '@/core/remote-config/flags';
import { formatProductBadge } from '@/features/products/record/texts';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';

interface CalloutProps {
  /** Shown instead of the badge. If there is a badge, the promotion is styled like one. */
  promotion?: string;
  badge?: string | null;
}

/** The line between a product's name and its pictures. */
export function Callout({ promotion, badge }: CalloutProps) {
  const text = formatProductBadge(promotion || badge);
  if (!text) return null;
  return (
    <FeatureFlag flagId="productPromoEnabled">
      <Text
        maxFontSizeMultiplier={1.5}
        style={[styles.line, badge ? styles.badge : styles.promotion]}
      >
        {text}
      </Text>
    </FeatureFlag>
  );
}

const styles = StyleSheet.create({
  line: { alignSelf: 'flex-start', marginHorizontal: Spacing.GUTTER },
  badge: {
    ...HeadingTextStyles.productBadge,
    paddingHorizontal: Spacing.X2,
    borderLeftColor: Colors.BRAND_PRIMARY,
    borderLeftWidth: 3,
  },
  promotion: { ...BodyTextStyles.small, color: Colors.BRAND_PRIMARY },
});
