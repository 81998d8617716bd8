/*
 * Shows the reason next to the price, then one of two ways forward. If the chosen variant allows
 * it, the shopper gets the sign-up form; otherwise a hint to choose other options, provided that
 * the product as a whole isn't out of stock. If neither holds, the reason and the price stand
 * alone. `Offer` makes the choice of `notice` and `isComingSoon`; this component only displays
 * them.
 */
import { StyleSheet, Text, View } from 'react-native';
import { selectShouldShowSignUpForm } from '@/features/products/details/availability';
import { selectValidSelectedVariantId } from '@/features/products/details/chosenVariant';
import type { ProductDetails } from '@/features/products/details/productDetails';
import { useProductIdSelector } from '@/features/products/ProductIdContext';
import { useChosenVariantSelector } from '@/features/products/useChosenVariantSelector';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';
import { ProductDetailsSignUpForm } from './in-stock-email/ProductDetailsSignUpForm';
import { OfferPrice } from './OfferPrice';

interface UnavailableVariantProps {
  product: ProductDetails;
  notice: string;
  /**
   * Turns the notice green and is passed on to the sign-up form.
   */
  isComingSoon: boolean;
}

/** Says why the chosen variant isn't available, and what the shopper can do instead. */
export function UnavailableVariant({ product, notice, isComingSoon }: UnavailableVariantProps) {
  // The form receives this under the name `productId`, although it is the id of the chosen variant
  // and not of the product.
  const variantId = useProductIdSelector(selectValidSelectedVariantId);
  // Takes precedence over the hint: a variant with a form shows no hint, even if other variants
  // are in stock.
  const canSignUp = useChosenVariantSelector(selectShouldShowSignUpForm);
  return (
    <>
      <View style={styles.row}>
        <Text maxFontSizeMultiplier={1.5} style={[styles.notice, isComingSoon && styles.soon]}>
          {notice}
        </Text>
        <OfferPrice product={product} />
      </View>
      {canSignUp ? (
        <View style={styles.form}>
          <ProductDetailsSignUpForm isComingSoon={isComingSoon} productId={variantId} />
        </View>
      ) : (
        !product.isOutOfStock && (
          <Text maxFontSizeMultiplier={1.5} style={styles.hint}>
            Other options are in stock. Please change your selections above.
          </Text>
        )
      )}
    </>
  );
}

/**
 * `flexWrap` moves the price below the notice when both don't fit on one line, for instance with a
 * large font.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacing.X2,
  },
  notice: { fontFamily: FONT_FAMILY.ROBOTO.MEDIUM, fontSize: 20, color: Colors.BLACK },
  soon: { color: Colors.GREEN },
  hint: { ...BodyTextStyles.small, color: Colors.TEXT_SUBTLE },
  // The form's dividers span the full width of the page.
  form: { marginHorizontal: -Spacing.GUTTER },
});
