/*
 * Logs what the shopper does on the search screen, with a fixed event name in each function and
 * the details passed in by the caller.
 */
import { AppAnalytics } from '@/core/reports/analytics';
import type { ProductCardRecord } from '../state/cards';

/**
 * The default replaces only undefined, so a missing query is logged as an empty text.
 */
export const searchEvent = (search_term = ''): void =>
  AppAnalytics.logEvent({ event: 'view_search_results', search_term });

export const emptySearchAnalyticsEvent = (search_term = ''): void =>
  AppAnalytics.logEvent({ event: 'no_search_results', search_term });

export const recentSearchEvent = (search_string: string): void =>
  AppAnalytics.logEvent({ event: 'recent_search_string', search_string });

export const clearAllRecentSearchEvent = (): void =>
  AppAnalytics.logEvent({ event: 'clear_all_recent_search' });

export const suggestedSearchTermEvent = (suggestedTerm: string): void =>
  AppAnalytics.logEvent({ event: 'search_suggested_term', suggestedTerm });

/**
 * Takes a whole card but sends only its id and its title, the latter as "name".
 */
export const suggestedSearchProductEvent = ({ id, title }: ProductCardRecord): void =>
  AppAnalytics.logEvent({ event: 'search_suggested_product', id, name: title });
