/*
 * Shows a search result as a card and opens its product page on the Explore tab. The outer
 * component handles the press and draws the badge and picture. `ProductCardTexts` draws the rest,
 * and looks up for itself whether the price may be shown. The item flows down unchanged, and the
 * callbacks from the owner run between the start of the load and the navigation.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { FeatureFlag } from '@/core/remote-config/flags';
import { BottomTabs, ExploreStackScreens } from '@/core/routes';
import { useAppDispatch, useParametricSelector } from '@/core/store/hooks';
import type { ProductCardRecord } from '@/features/search/state/cards';
import { IMAGE_BUTTON } from '@/platform/imageButton';
import { Picture } from '@/platform/Picture';
import { StarRating } from '@/ui/controls/StarRating';
import { openOnTab } from '@/ui/screens/ways';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { selectIsRestrictedProductOnSearch } from '../messages/restriction';
import { getProduct } from '../record/operations';
import { AlgoliaPriceSummary } from './AlgoliaPriceSummary';
import { PlpProductBadge } from './PlpProductBadge';
import { ProductCardVariantThumbnails } from './ProductCardVariantThumbnails';
import { PriceSummaryStyles } from './priceTheme';

interface AlgoliaProductCardProps {
  item: ProductCardRecord;
  /** Where the product page leads back to. */
  returnScreen?: string;
  /**
   * Gets the title and the name of the screen that holds the card.
   */
  analyticEvent?: (title: string, routeName: string) => void;
  /**
   * An extra step for the owner, run just before the product page opens.
   */
  secondaryOnPress?: () => void;
  /** Only the picture and its badge. */
  minimalDisplay?: boolean;
}

/** One product of a list. It fills the width that it is given. */
export function AlgoliaProductCard({
  item,
  returnScreen = BottomTabs.EXPLORE,
  analyticEvent,
  secondaryOnPress,
  minimalDisplay = false,
}: AlgoliaProductCardProps) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const route = useRoute();
  // A record can stand for a whole product or for one variant, and `isVariant` tells which.
  const { id, isVariant, title } = item;

  // The load is started but not awaited, so the page can open while the product is still on its
  // way. Navigation comes last, after both callbacks have run on the current screen.
  function openProduct() {
    // For a variant the id is sent twice: "T1" gives both `id` and `variantId` "T1". For a whole
    // product `variantId` is undefined, so no variant is asked for.
    dispatch(getProduct({ payload: { id, variantId: isVariant ? id : undefined } }));
    analyticEvent?.(title, route.name);
    secondaryOnPress?.();
    // Only the id and the way back go into the params; the page has to take the product itself
    // from the store.
    openOnTab(navigation, BottomTabs.EXPLORE, ExploreStackScreens.PRODUCT, { id, returnScreen });
  }

  // The style is a function so that the card can fade to 0.6 while a finger is on it.
  return (
    <Pressable
      accessibilityLabel={title}
      accessibilityRole={IMAGE_BUTTON}
      onPress={openProduct}
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    >
      <View>
        <PlpProductBadge productBadge={item.productBadge} />
        <Picture source={item.image} style={styles.image} />
      </View>
      {!minimalDisplay && <ProductCardTexts item={item} />}
    </Pressable>
  );
}

/**
 * Not mounted in the minimal display, so the restriction lookup does not run there.
 */
function ProductCardTexts({ item }: { item: ProductCardRecord }) {
  // When true, a notice stands where the price would be. The stars below it do not depend on this.
  const isPriceHidden = useParametricSelector(selectIsRestrictedProductOnSearch, item.isRestricted);
  // `isEvent` has two effects: it removes the stars, and it is passed on to the price summary.
  const { isEvent, productPromotions, rating, reviewCount } = item;

  // A promotion needs both a text and the enabled flag. The `!!` turns an empty text into false,
  // because React Native does not allow a bare string outside a `Text`. The view around the
  // swatches is drawn even if they are not, which keeps the titles of a row level.
  return (
    <>
      <View style={styles.swatches}>
        <ProductCardVariantThumbnails hasSwatches={item.hasSwatches} swatches={item.swatches} />
      </View>
      {!!productPromotions && (
        <FeatureFlag flagId="productPromoEnabled">
          <Text maxFontSizeMultiplier={1.5} numberOfLines={1} style={styles.promotion}>
            {productPromotions}
          </Text>
        </FeatureFlag>
      )}
      <Text maxFontSizeMultiplier={1.5} numberOfLines={3} style={styles.title}>
        {item.title}
      </Text>
      <View style={styles.bottom}>
        {isPriceHidden ? (
          <Text maxFontSizeMultiplier={1.5} numberOfLines={1} style={styles.promotion}>
            See price on the web site
          </Text>
        ) : (
          <AlgoliaPriceSummary
            isEvent={isEvent}
            priceInfo={item.priceInfo}
            theme={PriceSummaryStyles.CARD}
          />
        )}
        {!isEvent && <StarRating label={`(${reviewCount})`} rating={rating} variant="small" />}
      </View>
    </>
  );
}

/**
 * The base for the title and the promotion line, which overrides the color and weight.
 */
const title = { ...BodyTextStyles.small, color: Colors.TEXT };

/**
 * `card` grows to the height that its row offers, and the automatic margin of `bottom` uses up
 * what the texts leave over. Without the growth there would be no spare height to push the price
 * down.
 */
const styles = StyleSheet.create({
  card: { flexGrow: 1 },
  pressed: { opacity: 0.6 },
  image: { width: '100%', aspectRatio: 1 },
  swatches: { height: 28, justifyContent: 'center' },
  promotion: { ...title, color: Colors.BRAND_PRIMARY, fontWeight: '500' },
  title,
  // Prices of neighbours stand on one line, however long their titles are.
  bottom: { marginTop: 'auto', paddingTop: Spacing.X1, gap: 2 },
});
