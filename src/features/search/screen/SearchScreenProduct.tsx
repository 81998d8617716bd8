/*
 * Draws a found product as a row with its picture, title and price, or with a notice in place of
 * the price. A tap logs the choice, starts loading the product and opens its page. Whether the
 * product is restricted decides both the visible text and the spoken one, so the two have to
 * change together.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { ExploreStackScreens } from '@/core/routes';
import { useAppDispatch, useParametricSelector } from '@/core/store/hooks';
import { selectIsRestrictedProductOnSearch } from '@/features/products/details/restriction';
import { AlgoliaPriceSummary } from '@/features/products/prices/AlgoliaPriceSummary';
import { PriceSummaryStyles } from '@/features/products/prices/priceTheme';
import { spokenPrice } from '@/features/products/prices/spokenPrice';
import { getProduct } from '@/features/products/record/operations';
import { IMAGE_BUTTON } from '@/platform/imageButton';
import { Picture } from '@/platform/Picture';
import { Tappable } from '@/ui/buttons/Tappable';
import { useLineLimit } from '@/ui/text/useLineLimit';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import type { ProductCardRecord } from '../state/cards';
import { suggestedSearchProductEvent } from './events';

/** A product in the search results. */
export function SearchScreenProduct({ product }: { product: ProductCardRecord }) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { id, image, isEvent, priceInfo, title } = product;
  // The flag on the card is only an input here. The selector's answer decides whether the price is
  // shown.
  const isRestricted = useParametricSelector(
    selectIsRestrictedProductOnSearch,
    product.isRestricted,
  );
  const lines = useLineLimit();

  function open() {
    suggestedSearchProductEvent(product);
    // Not awaited, so the page opens at once and can't count on the product being loaded. It gets
    // just the id, and nothing else from the card.
    dispatch(getProduct({ payload: { id } }));
    navigation.navigate(ExploreStackScreens.PRODUCT, { id });
  }

  // The label holds only the title, so the price is spoken as the value. It is left out for a
  // restricted product, because a screen reader would otherwise read out a price that the row
  // doesn't show.
  return (
    <Tappable
      accessibilityLabel={title}
      accessibilityRole={IMAGE_BUTTON}
      aria-valuetext={isRestricted ? undefined : spokenPrice(product)}
      onPress={open}
      style={styles.row}
    >
      <Picture source={image} style={styles.image} />
      <View style={styles.texts}>
        <Text maxFontSizeMultiplier={1.5} numberOfLines={lines} style={styles.title}>
          {title}
        </Text>
        {isRestricted ? (
          <Text maxFontSizeMultiplier={1.5} style={styles.notice}>
            See price on the web site
          </Text>
        ) : (
          <AlgoliaPriceSummary
            isEvent={isEvent}
            priceInfo={priceInfo}
            theme={PriceSummaryStyles.CARD}
          />
        )}
      </View>
    </Tappable>
  );
}

/**
 * The texts take the width that the picture leaves, so a long title wraps instead of running out
 * of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.X4, paddingVertical: Spacing.X2 },
  image: { width: 72, height: 72 },
  texts: { flex: 1, gap: Spacing.X1 },
  title: { ...BodyTextStyles.small, color: Colors.TEXT },
  notice: { ...BodyTextStyles.small, color: Colors.BRAND_PRIMARY },
});
