import { AppAnalytics } from '@/core/reports/analytics';
import { PickupType } from '../models';

export const userIsOnTheWayBOPISInteractionEvent = (): void =>
  AppAnalytics.logEvent({ event: 'user_is_on_the_way_BOPIS' });

export const userHasArrivedBOPISInteractionEvent = (): void =>
  AppAnalytics.logEvent({ event: 'user_has_arrived_BOPIS' });

export const setBopisPickupTypeAnalyticsEvent = (type: number): void =>
  AppAnalytics.logEvent({
    event: 'set_bopis_pickup_type',
    type: type === PickupType.CURBSIDE ? 'curbside' : 'in_store',
  });
