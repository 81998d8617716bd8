/*
 * Sends filter and sort choices to analytics, with several price conditions joined by commas into
 * one string.
 */
import { AppAnalytics } from '@/core/reports/analytics';

export const applyPriceFilterEvent = (conditions: string[]): void =>
  AppAnalytics.logEvent({ event: 'apply_price_filter', numeric_filter: conditions.join(',') });

export const sortByFilterEvent = (label: string): void =>
  AppAnalytics.logEvent({ event: 'sort_by_filter', option: label });
