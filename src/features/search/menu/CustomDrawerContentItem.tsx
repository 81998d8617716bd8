/*
 * Draws the rows of the category menu: one for a category, with an icon for what it leads to, and
 * a bold one for all products of the parent. The rows only pass their category to the given
 * handler, and where a press leads is decided there.
 */
import { StyleSheet, Text, View } from 'react-native';
import { PressableWrapper } from '@/ui/buttons/PressableWrapper';
import { Icons } from '@/ui/icons/Icons';
import { useLineLimit } from '@/ui/text/useLineLimit';
import { Colors } from '@/ui/theme/colors';
import type { CategoriesModel } from '../categories/models';
import { rowStyles } from './rowStyles';

interface CustomDrawerContentItemProps {
  category: CategoriesModel;
  onPress: (category: CategoriesModel) => void;
}

export function CustomDrawerContentItem({ category, onPress }: CustomDrawerContentItemProps) {
  const lines = useLineLimit(2);
  return (
    <PressableWrapper
      accessibilityRole="button"
      onPress={() => onPress(category)}
      style={rowStyles.row}
    >
      <Text maxFontSizeMultiplier={1.5} numberOfLines={lines} style={rowStyles.name}>
        {category.name.trim()}
      </Text>
      <CustomDrawerContentItemIcon category={category} />
    </PressableWrapper>
  );
}

/** Opens all products of the category whose subcategories are shown. */
export const CustomDrawerContentItemAll = ({ category, onPress }: CustomDrawerContentItemProps) => (
  <PressableWrapper
    accessibilityRole="button"
    onPress={() => onPress(category)}
    style={rowStyles.row}
  >
    <Text maxFontSizeMultiplier={1.5} style={[rowStyles.name, styles.all]}>
      View All
    </Text>
  </PressableWrapper>
);

/**
 * An external link is checked first, so its icon wins even if the category has subcategories.
 */
function CustomDrawerContentItemIcon({ category }: { category: CategoriesModel }) {
  if (category.externalURL) return <Icons.ExternalLink color={Colors.BRAND_PRIMARY} size={20} />;
  if (category.categories.length > 1) {
    return <Icons.Chevron color={Colors.BRAND_PRIMARY} direction="right" size={20} />;
  }
  // An empty box as large as the icons, so that names have the same width and wrap alike in rows
  // with and without an icon.
  return <View style={styles.noIcon} />;
}

const styles = StyleSheet.create({
  all: { fontWeight: 'bold' },
  noIcon: { width: 20, height: 20 },
});
