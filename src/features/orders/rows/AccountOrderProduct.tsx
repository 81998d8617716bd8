/*
 * Draws an order row for a product: picture, name, attributes, quantity, prices, discounts and
 * "Buy Again". The props that concern the price are collected in `line` and handed to linePrice,
 * which returns the texts to show. Selection is display only here: the row draws the mark but
 * handles no presses on it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { FormatUtility } from '@/core/format/money';
import { ImageUtility } from '@/core/images/imageSize';
import { GIFT_CARD_IMAGE_LABEL } from '@/features/products/giftCards';
import { Picture } from '@/platform/Picture';
import { Icons } from '@/ui/icons/Icons';
import { OldPrice } from '@/ui/text/OldPrice';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import type { VariantAttribute } from '../display';
import { BuyAgainButton } from './BuyAgainButton';
import { linePrice } from './linePrice';
import { OrderRowStyles, PICTURE_WIDTH } from './OrderRowStyles';
import { ProductVariantAttributes } from './ProductVariantAttributes';

interface AccountOrderProductProps {
  name: string;
  imageUrl: string;
  variantAttributes?: VariantAttribute[];
  /**
   * Counts as 1 if omitted. With 0 the quantity text is hidden, but linePrice still receives the
   * 0.
   */
  quantity?: number;
  /** Undefined if no price should be shown; null if the product was free. */
  price?: number | null;
  /**
   * Like unitPrice, this isn't drawn directly but passed to linePrice, and only if price is
   * defined.
   */
  unitListPrice?: number | null;
  unitPrice?: number | null;
  /**
   * Shown as rows of their own below the price. They aren't subtracted from it here.
   */
  priceAdjustments?: { itemText: string; price: number | null }[];
  /**
   * Also lets one of the variant attributes supply the picture.
   */
  isGiftCard?: boolean;
  showPerItemString?: boolean;
  /** The search term for "Buy Again". */
  productId?: string;
  /** The variant that "Buy Again" selects. */
  sku?: string;
  /**
   * On by default, so a row without the button must pass false.
   */
  showBuyAgain?: boolean;
  /** Replaces all other texts about the product. */
  overrideText?: string;
  /**
   * Makes room for the round mark at the end of the row. Without it isSelected has no effect.
   */
  selectable?: boolean;
  isSelected?: boolean;
  /** Shown below the price. */
  children?: ReactNode;
}

/**
 * overrideText takes the place of the attributes and the quantity; the name, prices, discounts and
 * children stay. quantity has a default and is therefore taken out of `line`, so it has to be
 * added again for linePrice.
 */
export function AccountOrderProduct({
  name,
  imageUrl,
  variantAttributes = [],
  quantity = 1,
  priceAdjustments = [],
  productId = '',
  sku = '',
  showBuyAgain = true,
  overrideText,
  selectable = false,
  isSelected = false,
  children,
  ...line
}: AccountOrderProductProps) {
  // Finds the attribute that holds a gift card's design. It is used twice: to pick the picture,
  // and to keep that attribute out of the list of texts.
  const isDesign = ({ label }: VariantAttribute) =>
    line.isGiftCard === true && label === GIFT_CARD_IMAGE_LABEL;
  // An empty value falls back to imageUrl as well, which ?? wouldn't do. If both are empty, the
  // row has no picture.
  const picture = variantAttributes.find(isDesign)?.value || imageUrl;
  // Undefined and null differ here: undefined skips linePrice and leaves the price text empty,
  // while null goes through it as a free product. If `before` is set, the paid price gets the
  // reduced style and the old price appears next to it.
  const { paid, before } =
    line.price === undefined ? { paid: '' } : linePrice({ ...line, quantity });
  return (
    <View style={OrderRowStyles.row}>
      {picture ? (
        <Picture
          source={ImageUtility.getImage(picture, PICTURE_WIDTH)}
          style={OrderRowStyles.picture}
        />
      ) : null}
      <View style={OrderRowStyles.texts}>
        <Line style={OrderRowStyles.name} text={name} />
        {overrideText ? (
          <Line text={overrideText} />
        ) : (
          <>
            <ProductVariantAttributes
              isGiftCard={line.isGiftCard}
              variantAttributes={variantAttributes.filter((attribute) => !isDesign(attribute))}
            />
            {quantity > 0 && <Line text={`Quantity: ${quantity}`} />}
          </>
        )}
        <View style={styles.prices}>
          <Line style={before ? OrderRowStyles.reduced : OrderRowStyles.price} text={paid} />
          {before ? <OldPrice style={OrderRowStyles.text} text={before} /> : null}
        </View>
        {priceAdjustments.map(({ itemText, price }, position) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two discounts can have the same text
          <View key={position} style={styles.adjustment}>
            <Line style={OrderRowStyles.reduced} text={itemText} />
            <Line style={OrderRowStyles.reduced} text={FormatUtility.toCurrency(price)} />
          </View>
        ))}
        {children}
        {showBuyAgain && <BuyAgainButton name={name} productId={productId} sku={sku} />}
      </View>
      {selectable && (
        <View style={[styles.mark, isSelected && styles.selected]}>
          <Icons.Check color={Colors.WHITE} size={20} />
        </View>
      )}
    </View>
  );
}

/**
 * The given style comes after the basic one, so it can override it. The font grows with the system
 * setting up to 1.5 times.
 */
const Line = ({ text, style }: { text: string; style?: object }) => (
  <Text maxFontSizeMultiplier={1.5} style={[OrderRowStyles.text, style]}>
    {text}
  </Text>
);

/**
 * The check icon is white and so is the mark, which hides the icon until `selected` colours the
 * circle. `selected` must therefore follow `mark` in the style list. The radius of 12 is half of
 * the 24 sides, which makes the mark round.
 */
const styles = StyleSheet.create({
  prices: { flexDirection: 'row', justifyContent: 'flex-end', gap: Spacing.X2 },
  adjustment: { flexDirection: 'row', justifyContent: 'space-between', gap: Spacing.X2 },
  mark: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Colors.GRAY_300,
    borderRadius: 12,
    backgroundColor: Colors.WHITE,
  },
  selected: { borderColor: Colors.BRAND_PRIMARY, backgroundColor: Colors.BRAND_PRIMARY },
});
