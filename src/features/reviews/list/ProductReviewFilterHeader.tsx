/*
 * Draws the bar with the Sort and Filter buttons. It doesn't open the sheets itself but calls back
 * to its parent, which holds that state. From the store it only needs the number of chosen star
 * filters.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useProductIdSelector } from '@/features/products/ProductIdContext';
import { Tappable } from '@/ui/buttons/Tappable';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { selectProductReviewStarFilterValues } from '../selectors';

interface ProductReviewFilterHeaderProps {
  openSort: () => void;
  openFilter: () => void;
}

export function ProductReviewFilterHeader({
  openSort,
  openFilter,
}: ProductReviewFilterHeaderProps) {
  // With 4 and 5 stars chosen, the badge shows 2 in place of the filter icon. With nothing chosen,
  // the icon is back.
  const { length: chosen } = useProductIdSelector(selectProductReviewStarFilterValues);
  return (
    <View style={styles.bar}>
      <BarButton
        icon={<Icons.BarChart color={Colors.GRAY_700} size={20} />}
        onPress={openSort}
        title="Sort"
      />
      <BarButton
        icon={
          chosen > 0 ? (
            <View style={styles.badge}>
              <Text maxFontSizeMultiplier={1.25} style={styles.chosen}>
                {chosen}
              </Text>
            </View>
          ) : (
            <Icons.Filter color={Colors.GRAY_700} size={20} />
          )
        }
        onPress={openFilter}
        title="Filter"
      />
    </View>
  );
}

interface BarButtonProps {
  title: string;
  /**
   * A node and not an icon name, because the Filter button passes either an icon or the badge.
   */
  icon: ReactNode;
  onPress: () => void;
}

const BarButton = ({ title, icon, onPress }: BarButtonProps) => (
  <Tappable accessibilityRole="button" onPress={onPress} style={styles.button}>
    {icon}
    <Text maxFontSizeMultiplier={1.5} style={styles.title}>
      {title}
    </Text>
  </Tappable>
);

/**
 * Both buttons have `flex: 1`, so they share the width equally whatever their titles. They have a
 * minimum height and not a fixed one, which lets them grow with enlarged text. The badge is a
 * fixed circle, with a radius of half its 24 points, so its number may only grow 1.25 times, while
 * the titles may grow 1.5 times.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    gap: Spacing.GUTTER,
    padding: Spacing.GUTTER,
    borderBottomWidth: 1,
    borderBottomColor: Colors.GRAY_100,
    backgroundColor: Colors.WHITE,
  },
  button: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.X2,
    minHeight: 44,
    borderWidth: 1,
    borderColor: Colors.GRAY_300,
    borderRadius: 4,
  },
  title: { ...BodyTextStyles.medium, color: Colors.GRAY_700 },
  badge: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: Colors.BRAND_PRIMARY,
  },
  chosen: { ...BodyTextStyles.extraSmall, color: Colors.WHITE },
});
