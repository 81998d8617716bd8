/*
 * Sends an analytics event for an order with registry gifts and does nothing for other orders. The
 * gifts are the cart lines with a `registryId`. One event is for gifts that go to the registrant
 * of a known registry, and the other covers the remaining cases and names each registry once.
 */
import { sendEvent } from '@/core/reports/events';
import type { CartModel } from '@/features/cart/models';

interface PlacedOrder {
  /** The cart as it was ordered. */
  cartDetails: CartModel | null;
  orderData: { prices: { totals?: { grand?: number | null } } | null };
  isShippingToRegistrant: boolean;
  /** The registry whose owner receives the order. */
  registryId: string | null;
}

/** Reports an order that contains registry gifts. */
export function trackRegistryOrderPlacement({
  cartDetails,
  orderData,
  isShippingToRegistrant,
  registryId,
}: PlacedOrder): void {
  // A missing cart counts as one without gifts.
  const gifts = cartDetails?.items.filter((line) => line.registryId) ?? [];
  if (gifts.length === 0) return;
  const productIds = gifts.map(({ sku, productId }) => sku || productId).filter(Boolean);
  // This comes from the order's prices and isn't summed over the gifts. A missing total is
  // reported as 0.
  const order_total = orderData.prices?.totals?.grand || 0;
  sendEvent('trackRegistryOrderPlacement', () =>
    isShippingToRegistrant && registryId
      ? {
          event: 'place_order_shipped_to_registrant',
          registry_id: registryId,
          product_ids: productIds.join(', '),
          order_total,
        }
      : {
          event: 'place_order_registry_items_to_user',
          registry_ids: [...new Set(gifts.map((line) => line.registryId))].join(','),
          product_ids: productIds.join(','),
          order_total,
        },
  );
}
