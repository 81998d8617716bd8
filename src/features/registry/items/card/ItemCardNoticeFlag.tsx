/*
 * Renders a small colored pill with a fixed text for one of four item states. The caller picks the
 * state through NoticeFlagType, and the FLAGS table supplies its text and background.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';

/**
 * The const assertion keeps each value a literal string, which the type below depends on.
 */
export const NoticeFlagType = {
  PURCHASED: 'purchased',
  PARTIAL: 'partial',
  MOST_WANTED: 'mostWanted',
  OUT_OF_STOCK: 'outOfStock',
} as const;
/**
 * The union of the values above, such as 'purchased' | 'partial'. It shares its name with the
 * object, so one import serves as both value and type.
 */
export type NoticeFlagType = (typeof NoticeFlagType)[keyof typeof NoticeFlagType];

/**
 * Keyed by the values of NoticeFlagType, not by its upper-case names. Record requires an entry for
 * each value, so a new state without a text and color here fails type checking.
 */
const FLAGS: Record<NoticeFlagType, { label: string; backgroundColor: string }> = {
  purchased: { label: 'Purchased', backgroundColor: '#BBF7D0' },
  partial: { label: 'Partially Purchased', backgroundColor: '#FCEFD4' },
  mostWanted: { label: 'Most Wanted', backgroundColor: '#F3E8FF' },
  outOfStock: { label: 'Out of Stock', backgroundColor: Colors.BRAND_PRIMARY_LIGHT },
};

/** A label on an item's image. */
export function ItemCardNoticeFlag({ type }: { type: NoticeFlagType }) {
  const { label, backgroundColor } = FLAGS[type];
  return (
    <View style={[styles.flag, { backgroundColor }]}>
      {type === NoticeFlagType.MOST_WANTED && <Icons.Star size={14} />}
      <Text maxFontSizeMultiplier={1.25} style={styles.label}>
        {label}
      </Text>
    </View>
  );
}

/**
 * flexShrink lets a long label give way inside the row instead of pushing past the star.
 */
const styles = StyleSheet.create({
  flag: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.X1,
    paddingVertical: 2,
    paddingHorizontal: 6,
    borderRadius: 25,
  },
  label: {
    ...BodyTextStyles.extraSmall,
    flexShrink: 1,
    color: Colors.BLACK,
    // The longest label fits beside the star on narrow phones.
    fontSize: 12,
    textAlign: 'center',
  },
});
