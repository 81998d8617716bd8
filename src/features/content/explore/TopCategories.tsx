import { StyleSheet, Text, View } from 'react-native';
import { useAppSelector } from '@/core/store/hooks';
import { selectAllCategories } from '@/features/search/categories/selectors';
import { CategoriesStatus } from '@/features/search/drawer/CategoriesStatus';
import { isShownInApp } from '@/features/search/drawer/categoryLevels';
import { useSearchCategory } from '@/features/search/drawer/useSearchCategory';
import { PressableWrapper } from '@/ui/buttons/PressableWrapper';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { HeadingTextStyles } from '@/ui/theme/type';

/** The first level of the menu, each entry with all its products. */
export function TopCategories() {
  const searchCategory = useSearchCategory();
  const categories = useAppSelector(selectAllCategories).filter(
    (category) => isShownInApp(category) && !category.externalURL,
  );
  return (
    <View>
      <CategoriesStatus />
      {categories.map((category) => (
        <PressableWrapper
          accessibilityRole="button"
          key={category.id}
          onPress={() => searchCategory(category)}
          style={styles.row}
        >
          <Text maxFontSizeMultiplier={1.25} numberOfLines={1} style={styles.name}>
            {category.name.trim()}
          </Text>
          <Icons.Chevron color={Colors.BRAND_PRIMARY} direction="right" size={20} />
        </PressableWrapper>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 64,
    marginHorizontal: Spacing.GUTTER_TEXT,
    borderBottomColor: Colors.GRAY_100,
    borderBottomWidth: 1,
  },
  name: { ...HeadingTextStyles.title4, flex: 1, color: Colors.TEXT },
});
