/*
 * Maps the name of a badge to what is drawn in the corner: the word NEW, a logo, or nothing for
 * names it doesn't know.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { QuorvelLogo } from '@/ui/icons/marks/QuorvelLogo';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { HeadingTextStyles } from '@/ui/theme/type';

function contentOf(badge: string): ReactNode {
  if (badge === 'newColor') {
    return (
      <Text maxFontSizeMultiplier={1.5} numberOfLines={1} style={styles.text}>
        NEW
      </Text>
    );
  }
  // The case is ignored here, so "Exclusive" and "exclusive" both match, whereas "newColor" above
  // has to match exactly.
  const isExclusive = ['quorvel exclusive', 'exclusive'].includes(badge.toLowerCase());
  return isExclusive && <QuorvelLogo height={18} width={18} />;
}

/** A badge on the top left corner of a color, for example if it is new or exclusive. */
export function PdpVariantBadge({ productBadge }: { productBadge?: string | null }) {
  // A missing badge becomes a string first, because `contentOf` calls `toLowerCase` on it.
  const content = contentOf(productBadge ?? '');
  // For an unknown badge `content` is false, which React renders as nothing, so no empty corner
  // appears.
  return content && <View style={styles.corner}>{content}</View>;
}

const styles = StyleSheet.create({
  corner: {
    position: 'absolute',
    top: 0,
    left: 0,
    zIndex: 1,
    elevation: 4,
    pointerEvents: 'none',
    backgroundColor: Colors.GRAY_50,
    borderLeftColor: Colors.BRAND_PRIMARY,
    borderLeftWidth: 3,
    boxShadow: `2px 2px 3px ${Colors.TRANSPARENT_DARK_10}`,
  },
  text: { ...HeadingTextStyles.productBadge, lineHeight: 18, paddingHorizontal: Spacing.X2 },
});
