/*
 * Sends events and user properties to Firebase Analytics. Each call asks `analytics()` for the
 * service first, and resolves without sending anything if there is none.
 */
import { firebaseService } from './firebase';

/**
 * The library's functions take the analytics instance as their first argument, so both are kept in
 * one object, with the instance as `events`.
 */
const analytics = firebaseService('Analytics', () => {
  const library: typeof import('@react-native-firebase/analytics') = require('@react-native-firebase/analytics');
  return { ...library, events: library.getAnalytics() };
});

type Parameters = Record<string, unknown>;

/** The analytics service. Calls reject if the service refuses them. */
export const Analytics = {
  async logEvent(name: string, parameters: Parameters): Promise<void> {
    const service = analytics();
    await service?.logEvent(service.events, name, parameters);
  },
  // Goes through `logEvent`, so a missing service is handled there.
  logSearch: (term: string): Promise<void> => Analytics.logEvent('search', { search_term: term }),
  logScreenView: (name: string): Promise<void> =>
    Analytics.logEvent('screen_view', { screen_class: name, screen_name: name }),
  async setUserProperty(name: string, value: string | null): Promise<void> {
    const service = analytics();
    await service?.setUserProperty(service.events, name, value);
  },
  async setUserProperties(properties: Record<string, string | null>): Promise<void> {
    const service = analytics();
    await service?.setUserProperties(service.events, properties);
  },
};
