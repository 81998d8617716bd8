/*
 * Gives each analytics event about reviews its own function, so that callers pass typed values and
 * don't spell event names themselves.
 */
import { AppAnalytics } from '@/core/reports/analytics';

/**
 * Parameters in this file are in snake case because the shorthand turns their names into the
 * logged field names. Renaming one changes the logged data.
 */
export const viewProductReviewsEvent = (product_name: string): void =>
  AppAnalytics.logEvent({ event: 'view_product_reviews', product_name });

export const viewReviewsVoteEvent = (vote: 'upvote' | 'downvote'): void =>
  AppAnalytics.logEvent({ event: 'view_reviews_vote', vote });

/**
 * Sorts a copy, because `sort` would reorder the caller's array. The order of choosing doesn't
 * matter: both 5 then 3 and 3 then 5 are logged as "3,5".
 */
export const applyReviewFilterEvent = (stars: string[]): void =>
  AppAnalytics.logEvent({
    event: 'review_filter_option',
    filter_option: [...stars].sort().join(','),
  });

export const applyReviewSortEvent = (sort_option: string): void =>
  AppAnalytics.logEvent({ event: 'review_sort_option', sort_option });

export const openReviewMediaEvent = (): void =>
  AppAnalytics.logEvent({ event: 'open_product_review_media' });

export const startProductReviewEvent = (origin_screen: 'PDP' | 'confirmation_screen'): void =>
  AppAnalytics.logEvent({ event: 'start_product_review', origin_screen });

export const submitProductReviewEvent = (
  has_photo: boolean,
  has_video: boolean,
  has_title: boolean,
  has_nickname: boolean,
): void =>
  AppAnalytics.logEvent({
    event: 'submit_product_review',
    has_photo,
    has_video,
    has_title,
    has_nickname,
  });

export const exitProductReviewEvent = (): void =>
  AppAnalytics.logEvent({ event: 'exit_product_review' });

export const removeMediaFromReviewEvent = (): void =>
  AppAnalytics.logEvent({ event: 'remove_product_review_media' });
