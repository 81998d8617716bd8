/*
 * Supplies the texts that take the place of a price, for free events and for products whose price
 * is shown only in the cart or store.
 */
import { Text } from 'react-native';
import { priceStyles } from './priceTheme';

export const FREE_ADMISSION = 'Free Admission';

/** Shown instead of a price for free events. */
export const FreeAdmission = () => (
  <Text maxFontSizeMultiplier={1.5} style={priceStyles.freeAdmission}>
    {FREE_ADMISSION}
  </Text>
);

interface HiddenPrice {
  seePriceInCart?: boolean;
  seePriceInStore?: boolean;
}

export const isPriceHidden = ({ seePriceInCart, seePriceInStore }: HiddenPrice): boolean =>
  Boolean(seePriceInCart || seePriceInStore);

/**
 * The cart wins if both flags are set. The store is the default, so check isPriceHidden first.
 */
export const hiddenPriceText = ({ seePriceInCart }: HiddenPrice): string =>
  seePriceInCart ? 'See price in cart' : 'See price in store';

export const HiddenPriceNotice = (price: HiddenPrice) => (
  <Text maxFontSizeMultiplier={1.25} style={priceStyles.notice}>
    {hiddenPriceText(price)}
  </Text>
);
