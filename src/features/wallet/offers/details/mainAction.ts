import { isForCarts, OfferType } from '../kind';
import { OfferStatus } from '../status';

type MainAction = 'activate' | 'remove' | 'showBarcode';

const isForStores = (offerType?: string) =>
  offerType === OfferType.IN_STORE_COUPON || offerType === OfferType.IN_STORE_TICKET;

/** What the main button on an offer's page does, if it is shown. */
export function mainActionOf(
  { offerType, status }: { offerType?: string; status?: string },
  isOnCart: boolean,
): MainAction | undefined {
  if (isOnCart) return 'remove';
  // Activating an active offer again adds it to the cart, in case that failed before.
  if (isForCarts(offerType)) return 'activate';
  if (!isForStores(offerType)) return undefined;
  if (status === OfferStatus.AVAILABLE) return 'activate';
  return status === OfferStatus.ACTIVE ? 'showBarcode' : undefined;
}
