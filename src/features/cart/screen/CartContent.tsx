import { useAppSelector } from '@/core/store/hooks';
import { CheckoutSummary } from '@/features/checkout/summary/CheckoutSummary';
import { CartShipments } from '../lines/CartShipments';
import { MyQuorvelOffers } from '../offers/MyQuorvelOffers';
import { CartRestrictions } from '../restrictions/CartRestrictions';
import { CartRestrictionsCheckbox } from '../restrictions/CartRestrictionsCheckbox';
import { CartSavedItemsModule } from '../saved-items/CartSavedItemsModule';
import { selectCartCount } from '../selectors';

interface CartContentProps {
  hasAgreedToTerms: boolean;
  setHasAgreedToTerms: (hasAgreed: boolean) => void;
}

/** The cart, or what an empty one shows. */
export function CartContent({ hasAgreedToTerms, setHasAgreedToTerms }: CartContentProps) {
  const cartCount = useAppSelector(selectCartCount);
  if (!cartCount) return <CartSavedItemsModule />;
  return (
    <>
      <CartShipments />
      <MyQuorvelOffers />
      <CheckoutSummary isEstimate showRouteProtection showVisaCallout />
      <CartRestrictions />
      <CartRestrictionsCheckbox
        hasAgreedToTerms={hasAgreedToTerms}
        setHasAgreedToTerms={setHasAgreedToTerms}
      />
    </>
  );
}
