/*
 * Chooses what fills the cart page. The checks run from the most general to the most specific: a
 * disabled cart, one without details, an empty one, and finally the lines with offers, summary and
 * restrictions below them. The gift card block can stand above or below the lines, each place
 * having its own selector. Everything under the lines goes through BelowLines, which may hold it
 * back for the first render.
 */
import { type ReactNode, useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  selectCartScreenDisabled,
  selectIsGiftCardQuickAddPlacementBottom,
  selectIsGiftCardQuickAddPlacementTop,
} from '@/core/remote-config/selectors';
import { useAppSelector } from '@/core/store/hooks';
import { CheckoutSummary } from '@/features/checkout/summary/CheckoutSummary';
import { Colors } from '@/ui/theme/colors';
import { CartShipments } from '../lines/CartShipments';
import { LINES_ON_SCREEN } from '../lines/Shipment';
import { MyQuorvelOffers } from '../offers/MyQuorvelOffers';
import { CartRestrictions } from '../readiness/CartRestrictions';
import { CartRestrictionsCheckbox } from '../readiness/CartRestrictionsCheckbox';
import { selectCartCount, selectHasCartDetails } from '../selectors';
import { selectHasTax } from '../totals/selectors';
import { CartDidNotLoad } from './CartDidNotLoad';
import { CartEmptyState } from './CartEmptyState';
import { DisabledCartScreen } from './DisabledCartScreen';
import { GiftCardQuickAddBlock } from './GiftCardQuickAddBlock';

/** The cart, or a message if it is empty, disabled or couldn't be loaded. */
export function CartContent({ scrollToTop }: { scrollToTop: () => void }) {
  const isDisabled = useAppSelector(selectCartScreenDisabled);
  const hasCart = useAppSelector(selectHasCartDetails);
  const cartCount = useAppSelector(selectCartCount);
  const hasTax = useAppSelector(selectHasTax);
  const hasQuickAddOnTop = useAppSelector(selectIsGiftCardQuickAddPlacementTop);
  const hasQuickAddBelow = useAppSelector(selectIsGiftCardQuickAddPlacementBottom);

  if (isDisabled) return <DisabledCartScreen />;
  // Must come before the count check: the count is undefined until a cart has loaded, and would
  // otherwise pass for an empty cart.
  if (!hasCart) return <CartDidNotLoad />;
  if (!cartCount) return <CartEmptyState scrollToTop={scrollToTop} />;
  return (
    <>
      {hasQuickAddOnTop && <GiftCardQuickAddBlock scrollToTop={scrollToTop} />}
      <View style={styles.panel}>
        <CartShipments />
      </View>
      <BelowLines>
        <MyQuorvelOffers />
        <View style={styles.panel}>
          <CheckoutSummary isEstimate showRouteProtection showTax={hasTax} showVisaCallout />
        </View>
        <CartRestrictions />
        <CartRestrictionsCheckbox />
        {hasQuickAddBelow && <GiftCardQuickAddBlock scrollToTop={scrollToTop} />}
      </BelowLines>
    </>
  );
}

/**
 * The lines of a long cart fill the screen, so what follows them is rendered later. It appears together
 * with the last lines, which would otherwise push it down.
 */
function BelowLines({ children }: { children: ReactNode }) {
  const lineCount = useAppSelector(({ cart }) => cart.itemIds.length);
  // The second argument counts only on mount. If LINES_ON_SCREEN were 4, a cart of 3 lines would
  // start with true and show the children at once; one of 6 would start with false, render
  // nothing, and show them in the deferred render that follows. Lines added later don't hide them
  // again.
  return useDeferredValue(true, lineCount < LINES_ON_SCREEN) && children;
}

const styles = StyleSheet.create({ panel: { backgroundColor: Colors.WHITE } });
