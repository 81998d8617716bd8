/*
 * Draws the bar with the admin tools, the search field, the scanner and the button for the drawer.
 * The search field isn't an input: a tap on it opens the search screen in the Explore tab. Remote
 * config decides whether the scanner is offered. The bar keeps no state of its own and reports its
 * layout to the parent.
 */
import type { DrawerNavigationProp } from '@react-navigation/drawer';
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View, type ViewProps } from 'react-native';
import { selectBarcodeScanEnabled } from '@/core/remote-config/selectors';
import type { AppRoutes } from '@/core/routeParams';
import { BottomTabs, ExploreStackScreens } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { AdminToolsButtonContainer } from '@/features/content/preview/AdminToolsButtonContainer';
import { useOpenBarcodeScanner } from '@/features/search/scan/useOpenBarcodeScanner';
import { clearAlgoliaQuery } from '@/features/search/state/slice';
import { IconButton } from '@/ui/buttons/IconButton';
import { Tappable } from '@/ui/buttons/Tappable';
import { FocusStatusBar } from '@/ui/headers/FocusStatusBar';
import { Icons } from '@/ui/icons/Icons';
import { openOnTab } from '@/ui/screens/navigation';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';

interface ExploreScreenHeaderProps {
  /**
   * The home page takes the height from this to keep its content clear of the header.
   */
  onLayout?: ViewProps['onLayout'];
}

/** The header of the home page, with the search, the barcode scanner and the menu. */
export function ExploreScreenHeader({ onLayout }: ExploreScreenHeaderProps) {
  const dispatch = useAppDispatch();
  // `openDrawer` exists only on the navigation of a drawer, so this header has to be rendered
  // somewhere inside one.
  const navigation = useNavigation<DrawerNavigationProp<AppRoutes>>();
  // Without the scanner, the search button takes up the free room, because it has `flex: 1`.
  const canScan = useAppSelector(selectBarcodeScanEnabled);
  const openScanner = useOpenBarcodeScanner(BottomTabs.EXPLORE);

  function openSearch() {
    // Comes before the navigation, so that the search screen doesn't open with the query of an
    // earlier search.
    dispatch(clearAlgoliaQuery());
    openOnTab(navigation, BottomTabs.EXPLORE, ExploreStackScreens.SEARCH, {
      returnScreen: BottomTabs.EXPLORE,
    });
  }

  return (
    <View onLayout={onLayout} style={styles.header}>
      <FocusStatusBar />
      <AdminToolsButtonContainer />
      <View style={styles.field}>
        <Tappable accessibilityRole="button" onPress={openSearch} style={styles.search}>
          <Icons.Search />
          <Text maxFontSizeMultiplier={1.25} numberOfLines={1} style={styles.text}>
            Search Products
          </Text>
        </Tappable>
        {canScan && (
          <IconButton label="Scan a barcode" onPress={openScanner}>
            <Icons.BarCodeScan />
          </IconButton>
        )}
      </View>
      <IconButton label="Open categories" onPress={() => navigation.openDrawer()}>
        <Icons.Menu />
      </IconButton>
    </View>
  );
}

/**
 * The radius of `field` is half its height, 22 of 44, which makes the ends round, so change both
 * together. `search` stretches to the full height of the field; otherwise, only the strip around
 * the icon and the text could be tapped. `text` has `flex: 1` to stay within the space beside the
 * icon, where its single line is cut off if large fonts make it too long.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.X4,
    paddingHorizontal: Spacing.GUTTER,
    paddingVertical: Spacing.X2,
    backgroundColor: Colors.WHITE,
    borderBottomColor: Colors.GRAY_100,
    borderBottomWidth: 1,
  },
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    height: 44,
    paddingRight: Spacing.X4,
    borderRadius: 22,
    backgroundColor: Colors.GRAY_50,
  },
  search: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    gap: Spacing.X2,
    paddingLeft: Spacing.X4,
  },
  text: { ...BodyTextStyles.medium, flex: 1, color: Colors.NEUTRAL_DARK },
});
