/*
 * Draws one release of the sneaker calendar as a single button with its picture, date, name and
 * color. Pressing it dispatches a search for the linked product, which then navigates to it. The
 * tab that contains the card only decides whether the call to shop is shown.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { reachable } from '@/core/config/environment';
import { formatToShortDate } from '@/core/dates/format';
import { useAppDispatch } from '@/core/store/hooks';
import { fetchAndNavigateToProduct } from '@/features/search/opening/fetchAndNavigateToProduct';
import { IMAGE_BUTTON } from '@/platform/imageButton';
import { Picture } from '@/platform/Picture';
import { Tappable } from '@/ui/buttons/Tappable';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import type { SneakerReleaseModel } from './model';
import { type CalendarTab, SneakerReleaseCalendarTabs } from './tabs';

interface SneakerReleaseContentCardProps {
  module: SneakerReleaseModel;
  /**
   * Compared with the recent tab to decide whether Shop Now appears. The card doesn't look at the
   * clock itself, so the caller has to pass the tab that matches the release date.
   */
  tabTitle: CalendarTab;
}

/** A sneaker release. A press opens the product. */
export function SneakerReleaseContentCard({ module, tabTitle }: SneakerReleaseContentCardProps) {
  const dispatch = useAppDispatch();
  // Passed along with the action, because hooks such as this one work only in components and the
  // navigation happens later, outside of rendering.
  const navigation = useNavigation();
  const { productName, colorText, releaseDate, link } = module;
  // Drops the query of the image address: /shoe.jpg?w=100 becomes /shoe.jpg. The default only
  // satisfies the type checker, as split returns at least one part for any text.
  const [image = ''] = module.image.split('?');
  // The date and the color are joined into the accessibility value, since the label holds just the
  // product name. Filtering out empty parts avoids a stray comma when a release has no color. A
  // release without a link remains pressable and searches with an empty query.
  return (
    <Tappable
      accessibilityLabel={productName}
      accessibilityRole={IMAGE_BUTTON}
      aria-valuetext={[formatToShortDate(releaseDate), colorText].filter(Boolean).join(', ')}
      onPress={() =>
        dispatch(fetchAndNavigateToProduct({ query: link?.productID ?? '', navigation }))
      }
      style={styles.card}
    >
      <View style={styles.picture}>
        <Picture source={{ uri: reachable(image) }} style={{ width: 280, height: 175 }} />
        <Text maxFontSizeMultiplier={1.5} style={styles.date}>
          {formatToShortDate(releaseDate)}
        </Text>
      </View>
      <View style={styles.texts}>
        <Text maxFontSizeMultiplier={1.5} numberOfLines={3} style={styles.name}>
          {productName}
        </Text>
        <Text maxFontSizeMultiplier={1.5} style={styles.color}>
          {colorText}
        </Text>
        {tabTitle === SneakerReleaseCalendarTabs.RECENT && (
          <View style={styles.shop}>
            <Text maxFontSizeMultiplier={1.5} style={styles.shopNow}>
              Shop Now
            </Text>
            <Icons.Chevron color={Colors.BRAND_PRIMARY} direction="right" size={18} />
          </View>
        )}
      </View>
    </Tappable>
  );
}

/**
 * The date is a badge in the top right corner, laid over the picture. With top at -5 it sticks out
 * above the picture by that much, which the margin above the card leaves room for.
 */
const styles = StyleSheet.create({
  card: { marginTop: Spacing.X3, borderColor: Colors.GRAY_100, borderWidth: 1 },
  picture: { alignItems: 'center', backgroundColor: Colors.WHITE },
  date: {
    ...HeadingTextStyles.title4,
    position: 'absolute',
    top: -5,
    right: 5,
    paddingHorizontal: 10,
    paddingVertical: 5,
    color: Colors.WHITE,
    backgroundColor: Colors.BRAND_PRIMARY,
  },
  texts: { padding: Spacing.X3, backgroundColor: Colors.GRAY_100 },
  name: { ...HeadingTextStyles.title4, color: Colors.TEXT },
  color: { ...BodyTextStyles.small, color: Colors.GRAY_700 },
  shop: { flexDirection: 'row', alignItems: 'center' },
  shopNow: { ...BodyTextStyles.small, color: Colors.GRAY_900 },
});
