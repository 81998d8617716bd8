/*
 * Draws the top of the category menu: the logo on the first level, a back button with the parent's
 * name on deeper ones, and a button to close the drawer. It keeps no state of its own. The
 * breadcrumbs belong to the menu, and both buttons change them through the setter that is passed
 * in.
 */
import type { DrawerContentComponentProps } from '@react-navigation/drawer';
import { Image, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { ImageAssets } from '@/core/images/bundled';
import { Pressable } from '@/platform/Pressable';
import { IconButton } from '@/ui/buttons/IconButton';
import { Icons } from '@/ui/icons/Icons';
import { useLineLimit } from '@/ui/text/useLineLimit';
import { Colors } from '@/ui/theme/colors';
import { ICON_HIT_SLOP, Spacing } from '@/ui/theme/spacing';
import { HeadingTextStyles } from '@/ui/theme/type';
import type { Breadcrumbs } from './categoryLevels';

interface CustomDrawerContentHeaderProps {
  navigation: DrawerContentComponentProps['navigation'];
  breadcrumbs: Breadcrumbs;
  /**
   * Takes the complete new path, not a step. Going back passes all ids but the last, so ["a", "b"]
   * becomes ["a"], and another press gives [] and the logo.
   */
  setBreadcrumbs: (breadcrumbs: Breadcrumbs) => void;
  /** The name of the category whose subcategories are shown. */
  parentCategory?: string;
}

export function CustomDrawerContentHeader({
  navigation,
  breadcrumbs,
  setBreadcrumbs,
  parentCategory,
}: CustomDrawerContentHeaderProps) {
  // The name may take up 65% of the window, for example 260 of 400. The hook renders the header
  // again when the window size changes.
  const { width } = useWindowDimensions();
  const lines = useLineLimit();

  // Empties the path as well, so that the menu doesn't reopen on the level where it was closed.
  function close() {
    setBreadcrumbs([]);
    navigation.closeDrawer();
  }

  return (
    <View style={styles.header}>
      {breadcrumbs.length === 0 ? (
        <Image
          accessibilityLabel="Quorvel Logo"
          resizeMode="contain"
          source={ImageAssets.logoQuorvel}
          style={styles.logo}
        />
      ) : (
        <Pressable
          accessibilityLabel={parentCategory}
          accessibilityRole="button"
          aria-valuetext="Back to the previous categories"
          hitSlop={ICON_HIT_SLOP}
          onPress={() => setBreadcrumbs(breadcrumbs.slice(0, -1))}
          style={styles.back}
        >
          <Icons.Chevron color={Colors.BRAND_PRIMARY} direction="left" size={20} />
          <Text
            maxFontSizeMultiplier={1.25}
            numberOfLines={lines}
            style={[styles.name, { maxWidth: width * 0.65 }]}
          >
            {parentCategory}
          </Text>
        </Pressable>
      )}
      <IconButton label="Close drawer" onPress={close} style={styles.close}>
        <Icons.Close color={Colors.TEXT} />
      </IconButton>
    </View>
  );
}

/**
 * The close button is positioned absolutely and takes no room in the row, so the logo stays
 * centred. The right margin of the back button keeps a long name from running under it.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: Spacing.X14,
    paddingHorizontal: Spacing.GUTTER_TEXT,
    paddingVertical: Spacing.X2,
  },
  logo: { width: 140, height: 32 },
  back: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.X2,
    marginRight: Spacing.X10,
  },
  name: { ...HeadingTextStyles.title4, flexShrink: 1, color: Colors.TEXT },
  close: { position: 'absolute', right: Spacing.GUTTER_TEXT },
});
