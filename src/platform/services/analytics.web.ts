/*
 * Keeps analytics calls in the browser's list of reports and sends nothing. A search is listed as
 * `logSearch`, not as the `search` event that phones log.
 */
import { keepReport } from './browserReports';

export const Analytics: typeof import('./analytics').Analytics = {
  logEvent: async (name, parameters) => keepReport('analytics', 'logEvent', name, parameters),
  logSearch: async (term) => keepReport('analytics', 'logSearch', term),
  logScreenView: async (name) => keepReport('analytics', 'logScreenView', name),
  setUserProperty: async (name, value) => keepReport('analytics', 'setUserProperty', name, value),
  setUserProperties: async (properties) => keepReport('analytics', 'setUserProperties', properties),
};
