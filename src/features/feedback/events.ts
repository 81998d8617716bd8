/*
 * Logs the customer's reactions to the review prompt and the sending of app feedback, with one
 * analytics event per function.
 */
import { AppAnalytics } from '@/core/reports/analytics';

export const closeReviewEvent = () => AppAnalytics.logEvent({ event: 'close_review' });
export const thumbsDownReviewEvent = () => AppAnalytics.logEvent({ event: 'thumbs_down_review' });
export const thumbsUpReviewEvent = () => AppAnalytics.logEvent({ event: 'thumbs_up_review' });
export const submitAppFeedbackEvent = () => AppAnalytics.logEvent({ event: 'submit_app_feedback' });
