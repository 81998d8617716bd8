/*
 * Checks the text and color of an order for combinations of its status and its pickup information.
 */
import { expect, test } from 'vitest';
import { OrderSummary } from '@/features/orders/models';
import { Colors } from '@/ui/theme/colors';
import { orderStatusText } from './orderStatusText';

const { BRAND_PRIMARY, GREEN } = Colors;
const ON_THE_WAY = { customerStatus: 1, type: 1 };
const AT_THE_CURB = { customerStatus: 2, type: 2 };
/**
 * Differs from `AT_THE_CURB` just in the type: arriving changes the text for curbside pickups, but
 * not for those inside the store.
 */
const IN_THE_STORE = { customerStatus: 2, type: 1 };

test.each([
  ['Ordered', undefined, 'Ordered', BRAND_PRIMARY],
  [undefined, undefined, 'Processing', BRAND_PRIMARY],
  ['Ready for Pickup', undefined, 'Ready for Pickup', GREEN],
  ['Ready for Pickup', ON_THE_WAY, 'On My Way', BRAND_PRIMARY],
  ['Ready for Pickup', AT_THE_CURB, 'On Our Way', GREEN],
  ['Ready for Pickup', IN_THE_STORE, 'Ready for Pickup', GREEN],
  ['Processing', ON_THE_WAY, 'Processing', BRAND_PRIMARY],
  ['Processing', AT_THE_CURB, 'Processing', BRAND_PRIMARY],
])(
  'an order with the status %s and the pickup %j shows "%s"',
  (status, pickupInformation, text, color) => {
    // An undefined status triggers the default of the parameter, so the second row expects
    // "Processing".
    expect(orderStatusText(OrderSummary({ pickupInformation }), status)).toEqual({ text, color });
  },
);
