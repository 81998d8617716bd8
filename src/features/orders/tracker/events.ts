/*
 * Reports the shopper's pickup steps to analytics. The two events about the pickup type share one
 * factory, so their payloads have the same shape.
 */
import { AppAnalytics } from '@/core/reports/analytics';
import { PickupType } from '../models';

export const userIsOnTheWayBOPISInteractionEvent = (): void =>
  AppAnalytics.logEvent({ event: 'user_is_on_the_way_BOPIS' });

export const userHasArrivedBOPISInteractionEvent = (): void =>
  AppAnalytics.logEvent({ event: 'user_has_arrived_BOPIS' });

/**
 * Takes the event name first and the type later. Any type other than curbside is logged as
 * 'in_store'.
 */
const pickupTypeEvent = (event: string) => (type: number) =>
  AppAnalytics.logEvent({ event, type: type === PickupType.CURBSIDE ? 'curbside' : 'in_store' });

export const setBopisPickupTypeAnalyticsEvent = pickupTypeEvent('set_bopis_pickup_type');
export const changeBopisPickupTypeAnalyticsEvent = pickupTypeEvent('change_bopis_pickup_type');

export const cartBOPISConfirmationEvent = (): void =>
  AppAnalytics.logEvent({ event: 'cart_BOPIS_confirmation' });
