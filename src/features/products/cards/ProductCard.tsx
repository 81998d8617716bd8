/*
 * Draws a product card from a finished record and reports presses to its owner, without touching
 * the store itself. `ProductCard` settles what is visible, then uses those decisions twice: for
 * the text that screen readers get and for the props of `ProductCardTexts`. The two must change
 * together, or the card would say something other than it shows.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { ProductCardRecord } from '@/features/search/state/cards';
import { IMAGE_BUTTON } from '@/platform/imageButton';
import { Picture } from '@/platform/Picture';
import { Tappable } from '@/ui/buttons/Tappable';
import { StarRating, spokenRating } from '@/ui/controls/StarRating';
import { useLineLimit } from '@/ui/text/useLineLimit';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { AlgoliaPriceSummary } from '../prices/AlgoliaPriceSummary';
import { PriceSummaryStyles } from '../prices/priceTheme';
import { spokenPrice } from '../prices/spokenPrice';
import { formatProductBadge } from '../record/texts';
import { PlpProductBadge } from './PlpProductBadge';
import { ProductCardVariantThumbnails } from './ProductCardVariantThumbnails';

interface ProductCardProps {
  item: ProductCardRecord;
  onPress: () => void;
  showsPromotion?: boolean;
  /** Says where to see the price, instead of showing it. Null hides the price. */
  priceNotice?: string | null;
  /**
   * If left out, the stars appear for everything but events.
   */
  hasStars?: boolean;
  /** Whether to show only the picture and its badge. */
  minimalDisplay?: boolean;
}

/** A product in a list or grid. It fills the available width. */
export function ProductCard({
  item,
  onPress,
  minimalDisplay = false,
  showsPromotion = true,
  hasStars,
  priceNotice,
}: ProductCardProps) {
  // `??` lets an explicit false hide the stars and an explicit true show them even for an event.
  const showsStars = hasStars ?? !item.isEvent;
  // Clearing the promotion here removes it from both the spoken details and the visible texts.
  const promotion = showsPromotion ? item.productPromotions : undefined;
  // The same formatter that `PlpProductBadge` uses, so the spoken badge matches the label on the
  // picture.
  const badge = formatProductBadge(item.productBadge);
  // In spoken order: price or notice, rating, badge, promotion. Parts that don't apply are null,
  // false or undefined, and are filtered out before joining. A $90 tent rated 4.5 with a badge and
  // no promotion gives "$90.00, 4.5 out of 5 stars, New Arrival".
  const details = minimalDisplay
    ? [badge]
    : [
        priceNotice === undefined ? spokenPrice(item) : priceNotice,
        showsStars && spokenRating(item.rating),
        badge,
        promotion,
      ];
  return (
    <Tappable
      accessibilityLabel={item.title}
      accessibilityRole={IMAGE_BUTTON}
      // Never undefined: Android could keep the last product's value when a list reuses the view.
      aria-valuetext={details.filter(Boolean).join(', ')}
      onPress={onPress}
      style={styles.card}
    >
      <View>
        <PlpProductBadge productBadge={item.productBadge} />
        <Picture source={item.image} style={styles.image} />
      </View>
      {!minimalDisplay && (
        <ProductCardTexts
          hasStars={showsStars}
          item={item}
          priceNotice={priceNotice}
          promotion={promotion}
        />
      )}
    </Tappable>
  );
}

/**
 * `hasStars` arrives here already decided, with the rule for events applied.
 */
interface ProductCardTextsProps
  extends Pick<ProductCardProps, 'item' | 'priceNotice' | 'hasStars'> {
  promotion?: string;
}

/**
 * An undefined `priceNotice` shows the price, a text replaces it, and null or an empty text leaves
 * the place blank. The `!!` keeps an empty string from being rendered outside a `Text`, which
 * React Native does not allow.
 */
function ProductCardTexts({ item, priceNotice, hasStars, promotion }: ProductCardTextsProps) {
  const lines = useLineLimit(3);
  return (
    <>
      <View style={styles.swatches}>
        <ProductCardVariantThumbnails hasSwatches={item.hasSwatches} swatches={item.swatches} />
      </View>
      {!!promotion && <ProductCardNotice text={promotion} />}
      <Text maxFontSizeMultiplier={1.5} numberOfLines={lines} style={styles.title}>
        {item.title}
      </Text>
      <View style={styles.bottom}>
        {priceNotice === undefined ? (
          <AlgoliaPriceSummary
            isEvent={item.isEvent}
            priceInfo={item.priceInfo}
            theme={PriceSummaryStyles.CARD}
          />
        ) : (
          !!priceNotice && <ProductCardNotice text={priceNotice} />
        )}
        {hasStars && (
          // The card already reads the rating.
          <View aria-hidden>
            <StarRating label={`(${item.reviewCount})`} rating={item.rating} variant="small" />
          </View>
        )}
      </View>
    </>
  );
}

/** A highlighted line on a card. */
function ProductCardNotice({ text }: { text: string }) {
  const lines = useLineLimit();
  return (
    <Text maxFontSizeMultiplier={1.5} numberOfLines={lines} style={styles.notice}>
      {text}
    </Text>
  );
}

/**
 * Shared by the title and the notices, which differ just in color and weight.
 */
const title = { ...BodyTextStyles.small, color: Colors.TEXT };

/**
 * The swatch row has a fixed height, so titles start at the same level even when a product has no
 * swatches. `flexGrow` on the card provides the spare height that the automatic margin of `bottom`
 * takes up.
 */
const styles = StyleSheet.create({
  card: { flexGrow: 1 },
  image: { width: '100%', aspectRatio: 1 },
  swatches: { height: 28, justifyContent: 'center' },
  notice: { ...title, color: Colors.BRAND_PRIMARY, fontWeight: '500' },
  title,
  // Aligns the prices of neighboring cards, even if their titles differ in length.
  bottom: { marginTop: 'auto', paddingTop: Spacing.X1, gap: 2 },
});
