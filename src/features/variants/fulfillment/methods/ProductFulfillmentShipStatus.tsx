/*
 * Picks one shipping message for a product by going through early returns, from events down to the
 * ordinary shippable item. The order matters, because a product can meet several conditions and
 * the first match wins. All selectors run before the first return, since hooks must be called on
 * each render.
 */
import { selectValidSelectedVariantId } from '@/features/products/details/chosenVariant';
import { selectMissingOptionsMessage } from '@/features/products/details/orderOptions';
import type { ProductDetails } from '@/features/products/details/productDetails';
import { selectProductEstimatedDeliveryDateString } from '@/features/products/details/variantSelectors';
import { useProductIdSelector } from '@/features/products/ProductIdContext';
import { useChosenVariantSelector } from '@/features/products/useChosenVariantSelector';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { Status } from './Status';

export function ProductFulfillmentShipStatus({ product }: { product: ProductDetails }) {
  // The selector gives "" when no valid variant is chosen.
  const hasVariant = useProductIdSelector(selectValidSelectedVariantId) !== '';
  const missingOptions = useProductIdSelector(selectMissingOptionsMessage);
  const estimatedDelivery = useChosenVariantSelector(selectProductEstimatedDeliveryDateString);

  // Comes before the `canBeShipped` check, so an event keeps its ticket message whatever that flag
  // says.
  if (product.isEvent) {
    return (
      <Status
        text={hasVariant ? '' : missingOptions}
        title="Digital tickets will be sent to your email after purchase"
      />
    );
  }
  if (!hasVariant) return <Status text={missingOptions} title="Shipped to You" />;
  if (!product.canBeShipped) return <Status text="Not available to ship" />;
  // Reached with a variant chosen and shipping possible; a gift card then needs no delivery
  // estimate.
  if (product.isGiftCard) return null;
  return (
    <Status text={estimatedDelivery} title="Available to Ship">
      {product.freeShipping && (
        <Status
          icon={<Icons.Truck color={Colors.GREEN} size={16} />}
          title="Free Shipping"
          titleColor={Colors.GREEN}
        />
      )}
    </Status>
  );
}
