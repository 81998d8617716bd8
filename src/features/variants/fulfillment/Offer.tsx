/*
 * Decides what a shopper sees in place of, or around, the buttons to buy a product. The checks run
 * from the strongest reason to the weakest: a restricted product, an event whose tickets aren't on
 * sale yet, then a variant that is coming soon or sold out. The first that applies returns early,
 * so `quantity` and `children` are only drawn when none does. The caller supplies both, which
 * keeps this component free of any cart logic.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import {
  selectIsProductOutOfStock,
  selectProductIsComingSoon,
} from '@/features/products/details/availability';
import type { ProductDetails } from '@/features/products/details/productDetails';
import { selectIsRestrictedProductOnPDP } from '@/features/products/details/restriction';
import { selectStoreEventDetails } from '@/features/products/details/storeEvent';
import { useProductIdSelector } from '@/features/products/ProductIdContext';
import { useChosenVariantSelector } from '@/features/products/useChosenVariantSelector';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';
import { OfferPrice } from './OfferPrice';
import { ProductDetailsRestrictedItemDisclaimer } from './ProductDetailsRestrictedItemDisclaimer';
import { StockCallouts } from './StockCallouts';
import { UnavailableVariant } from './UnavailableVariant';

interface OfferProps {
  product: ProductDetails;
  /** The control for the quantity. */
  quantity: ReactNode;
  /** Shown instead of the usual message if the chosen variant is sold out. */
  soldOutNotice?: string;
  /** The buttons to buy the product. Only shown if it is available. */
  children: ReactNode;
}

/**
 * The price of the chosen variant with the purchase options, or the reason why it isn't available.
 */
export function Offer({ product, quantity, soldOutNotice, children }: OfferProps) {
  const isRestricted = useProductIdSelector(selectIsRestrictedProductOnPDP);
  const event = useProductIdSelector(selectStoreEventDetails);
  const comingSoon = useChosenVariantSelector(selectProductIsComingSoon);
  const outOfStock = useChosenVariantSelector(selectIsProductOutOfStock);
  const ticketDate = event.eventTicketAvailabilityDate;

  // Must stay first, as the later branches can show a price, which a restricted product may not
  // have here.
  if (isRestricted) return <ProductDetailsRestrictedItemDisclaimer product={product} />;
  // Without a date there is nothing to announce, so such an event goes on to the stock checks like
  // any other product.
  if (event.isEvent && !event.eventTicketIsAvailable && ticketDate) {
    return (
      <Text maxFontSizeMultiplier={1.5} style={styles.ticketSale}>
        Tickets for this event will go on sale on <Text style={styles.date}>{ticketDate}</Text>.
      </Text>
    );
  }
  if (comingSoon || outOfStock) {
    // The coming-soon message wins over `soldOutNotice`, which in turn replaces the usual sold-out
    // message.
    return (
      <UnavailableVariant
        isComingSoon={comingSoon !== null}
        notice={comingSoon || soldOutNotice || outOfStock || ''}
        product={product}
      />
    );
  }
  return (
    <>
      <View style={styles.row}>
        {canBeOrdered(product) && quantity}
        <View style={styles.price}>
          <OfferPrice product={product} />
        </View>
      </View>
      <StockCallouts />
      {children}
    </>
  );
}

/**
 * A quantity makes sense only if the price is shown in the app and at least one delivery method
 * exists. A product that can be picked up but not shipped still passes; one with `seePriceInStore`
 * fails even if it can be shipped.
 */
const canBeOrdered = ({ priceInfo, canBeShipped, canBePickedUp }: ProductDetails) =>
  !priceInfo.seePriceInStore && (canBeShipped || canBePickedUp);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    gap: Spacing.X3,
  },
  price: { flexShrink: 1, maxWidth: 210 },
  ticketSale: { ...BodyTextStyles.medium, color: Colors.TEXT, textAlign: 'center' },
  date: { fontFamily: FONT_FAMILY.ROBOTO.BOLD },
});
