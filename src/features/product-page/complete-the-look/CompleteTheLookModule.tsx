/*
 * Shows the look of the chosen variant as a row of product cards, below a button that opens the
 * same products in a sheet. The look is derived from the store, so it follows the chosen variant,
 * while whether the sheet is open is local to this component. Tapping a card opens that product
 * directly, without the sheet. The sheet gets the current look and closes through `closeSheet`.
 */
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { ProductCard } from '@/features/products/cards/ProductCard';
import { ProductRow } from '@/features/products/cards/ProductRow';
import { useProductOpener } from '@/features/products/opening/useProductOpener';
import { ProductDetailsDivider } from '@/features/products/ProductDetailsDivider';
import { useChosenVariantSelector } from '@/features/products/useChosenVariantSelector';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { useSheet } from '@/ui/sheets/useSheet';
import { ModuleLineBreakTitle } from '@/ui/text/ModuleLineBreakTitle';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import { CompleteTheLookBottomSheet } from './CompleteTheLookBottomSheet';
import { selectLook } from './look';

/** The products that go with the chosen variant. They can be viewed or bought one by one. */
export function CompleteTheLookModule() {
  // Sets the width of the cards: a window 400 wide gives 400 / 2.5 = 160 for each.
  const { width } = useWindowDimensions();
  // An empty list, not null, if the variant is missing or has no usable items, so the code below
  // needs no null check.
  const look = useChosenVariantSelector(selectLook);
  const openProduct = useProductOpener();
  const { showSheet, openSheet, closeSheet } = useSheet();

  // An open sheet keeps the module in place even with no products left. The sheet is a child of
  // this component, so returning null would take it away from a shopper in the middle of a look
  // when the product changes in the store.
  if (look.length === 0 && !showSheet) return null;
  return (
    <>
      <ProductDetailsDivider />
      <View style={styles.module}>
        <ModuleLineBreakTitle title="The Perfect Pairings" titleStyle={styles.title} />
        <Text maxFontSizeMultiplier={1.5} style={styles.text}>
          Effortless style starts here—shop pieces that go great together.
        </Text>
        <GlobalButton
          onPress={openSheet}
          padding={Spacing.X4}
          title="Shop the Complete Look"
          variant="small-tertiary"
        />
      </View>
      <ProductRow isPending={false}>
        {look.map(({ card }, position) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a look can have the same product twice
          <View key={position} style={[styles.card, { width: width / 2.5 }]}>
            <ProductCard
              hasStars={card.rating > 0 && card.reviewCount > 0}
              item={card}
              onPress={() => openProduct(card.id)}
              priceNotice={card.priceInfo.minSale === undefined ? null : undefined}
            />
          </View>
        ))}
      </ProductRow>
      {showSheet && <CompleteTheLookBottomSheet look={look} onClose={closeSheet} />}
    </>
  );
}

const styles = StyleSheet.create({
  module: {
    alignItems: 'center',
    gap: Spacing.X2,
    padding: Spacing.GUTTER,
    paddingTop: Spacing.X5,
  },
  title: { ...HeadingTextStyles.title2, color: Colors.TEXT, textAlign: 'center' },
  text: { ...BodyTextStyles.medium, color: Colors.TEXT, textAlign: 'center' },
  card: {
    margin: Spacing.X1,
    padding: Spacing.X2,
    borderRadius: 5,
    backgroundColor: Colors.WHITE,
    boxShadow: `0 1px 4px ${Colors.TRANSPARENT_DARK_20}`,
  },
});
