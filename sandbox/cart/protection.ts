/*
 * Works out the fee for package protection and, if the shopper wants it and there is something to
 * cover, adds it as an extra item.
 */
import { sumAmounts } from '@/core/format/money';
import { picturePath } from '../catalogue/details';
import { SERVICE_PICTURE } from '../catalogue/extras';
import { mediaAddress } from '../http/media';
import type { Cart } from './cart';
import type { LineRecord } from './lineRecord';

const LEAST = 0.98;
const SHARE = 0.02;

/** Package protection covers the shipped products, for a share of their price. */
export function protection({ isProtected = false }: Cart, lines: LineRecord[]) {
  // Same-day deliveries drop out with the pickups, because they have a store id too.
  const shipped = lines.filter(
    ({ pickUpFromStoreId, isGiftCard, serviceParentId }) =>
      !pickUpFromStoreId && !isGiftCard && !serviceParentId,
  );
  const worth = sumAmounts(...shipped.map(({ price }) => price));
  // Products for 100 cost 2.00. For 20, the share of 0.40 is raised to 0.98, but with nothing to
  // cover the fee stays 0.
  const fee = worth ? Math.max(LEAST, sumAmounts(worth * SHARE)) : 0;
  const isOn = isProtected && fee > 0;
  return {
    routeProtectionFee: fee,
    isRouteProtectionEligible: fee > 0,
    isRouteProtectionEnabled: isOn,
    customItems: isOn
      ? [
          {
            itemId: 'package-protection',
            name: 'Shipping Protection',
            price: fee,
            quantity: 1,
            imageUrl: mediaAddress(picturePath(SERVICE_PICTURE)),
            isRouteProtection: true,
          },
        ]
      : [],
  };
}
