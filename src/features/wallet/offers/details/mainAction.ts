import { isForCarts, OfferType } from '../kind';
import { OfferStatus } from '../status';

type MainAction = 'activate' | 'remove' | 'showBarcode';

const isForStores = (offerType?: string) =>
  offerType === OfferType.IN_STORE_COUPON || offerType === OfferType.IN_STORE_TICKET;

/** What the main button of an offer's page does. */
export function mainActionOf(
  { offerType, status }: { offerType?: string; status?: string },
  isOnCart: boolean,
): MainAction | undefined {
  if (isOnCart) return 'remove';
  // An active one is activated once more, which asks the cart again.
  if (isForCarts(offerType)) return 'activate';
  if (!isForStores(offerType)) return undefined;
  if (status === OfferStatus.AVAILABLE) return 'activate';
  return status === OfferStatus.ACTIVE ? 'showBarcode' : undefined;
}
