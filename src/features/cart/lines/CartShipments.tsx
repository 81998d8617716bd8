/*
 * Draws the cart as up to four shipments, followed by the custom items. Each Shipment gets
 * selectors instead of data, so it subscribes to its own lines and count, and this component
 * follows just the breakdown of delivery methods. A Shipment without lines draws nothing, so all
 * four can be listed unconditionally.
 */
import { FeatureFlag } from '@/core/remote-config/flags';
import { useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/state';
import {
  selectCartCustomItems,
  selectCurrentCartFulfillmentMethodBreakdown,
  selectEmailItItemIds,
  selectPickUpItemIds,
  selectPickUpItemsTotal,
  selectSameDayItemIds,
  selectSameDayItemsTotal,
  selectShipItItemIds,
  selectShipItItemsTotal,
} from '../selectors';
import { CustomProduct } from './CustomProduct';
import { Shipment } from './Shipment';

/** The cart's lines, grouped by delivery method. */
export function CartShipments() {
  const ways = useAppSelector(selectCurrentCartFulfillmentMethodBreakdown);
  // Counts the methods with a truthy value. With one such method the headings are left out, and
  // with two or more each shipment that has lines gets one.
  const wayCount = Object.values(ways).filter(Boolean).length;
  // Custom items are skipped here too, so they never appear without a line that has a delivery
  // method.
  if (wayCount === 0) return null;
  const hasHeading = wayCount > 1;
  return (
    <>
      <Shipment
        hasHeading={hasHeading}
        selectCount={selectShipItItemsTotal}
        selectIds={selectShipItItemIds}
        title="Ship to Me"
      />
      <Shipment
        hasHeading={hasHeading}
        selectCount={selectSameDayItemsTotal}
        selectIds={selectSameDayItemIds}
        title="Same Day Delivery"
      />
      <Shipment
        hasHeading={hasHeading}
        selectCount={selectPickUpItemsTotal}
        selectIds={selectPickUpItemIds}
        title="Store PickUp"
      />
      <Shipment
        hasHeading={hasHeading}
        selectCount={selectEmailCount}
        selectIds={selectEmailItItemIds}
        title="Email Delivery"
      />
      <FeatureFlag flagId="routeProtectionCartEnabled">
        <CustomProducts />
      </FeatureFlag>
    </>
  );
}

/** A separate component, because these items are new objects after each response. */
const CustomProducts = () =>
  useAppSelector(selectCartCustomItems).map((item) => (
    <CustomProduct item={item} key={item.itemId} />
  ));

/** Counts lines, because each is sent in its own email. */
const selectEmailCount = (state: RootState) => selectEmailItItemIds(state).length;
