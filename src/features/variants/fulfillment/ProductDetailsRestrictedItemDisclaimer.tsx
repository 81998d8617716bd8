/*
 * Draws a notice that the product can't be bought in the app, with a link below it that leads to
 * the product's price on the site. `Offer` returns this before it looks at stock or events, so
 * nothing else of the offer appears beside it. The component holds no state and leaves the
 * navigation to `useRestrictedItem`.
 */
import { StyleSheet, Text, View } from 'react-native';
import { SITE_NAME } from '@/core/config/environment';
import type { ProductDetails } from '@/features/products/details/productDetails';
import { useRestrictedItem } from '@/features/products/opening/useRestrictedItem';
import { TextButton } from '@/ui/buttons/TextButton';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';

/** Shown instead of the price and buttons if the app may not sell the product. */
export function ProductDetailsRestrictedItemDisclaimer({ product }: { product: ProductDetails }) {
  // Needs both the id and the name of the product, which is why the whole `product` is passed in.
  const { goToRestrictedItem } = useRestrictedItem();
  return (
    <>
      <View style={styles.box}>
        <Text maxFontSizeMultiplier={1.5} style={styles.title}>
          Due to Google Play Policy this item is not available for in-app purchase
        </Text>
        <Text maxFontSizeMultiplier={1.5} style={styles.text}>
          Please visit {SITE_NAME} for availability and purchase options.
        </Text>
      </View>
      <View style={styles.link}>
        <TextButton
          onPress={() => goToRestrictedItem(product.id, product.name)}
          title={`See price on ${SITE_NAME}`}
          underline
        />
      </View>
    </>
  );
}

/**
 * The fragment has no layout of its own, so the space between box and link comes from the parent's
 * `gap`. Centring `link` keeps the button as narrow as its title.
 */
const styles = StyleSheet.create({
  box: {
    gap: Spacing.X1,
    padding: Spacing.X3,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: Colors.YELLOW,
    backgroundColor: Colors.LIGHT_YELLOW,
  },
  title: { ...BodyTextStyles.medium, fontFamily: FONT_FAMILY.ROBOTO.BOLD, color: Colors.TEXT },
  text: { ...BodyTextStyles.small, color: Colors.TEXT },
  link: { alignItems: 'center' },
});
