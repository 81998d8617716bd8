/*
 * Names the analytics events of the question screens, so that callers don't repeat the event
 * strings. Each function logs one event, and only some add data to it.
 */
import { AppAnalytics } from '@/core/reports/analytics';

/**
 * Carries the product, unlike the press events below, which send their name alone.
 */
export const viewCustomerQuestionsEvent = (productId: string): void =>
  AppAnalytics.logEvent({ event: 'view_customer_questions', productId });

export const customerQuestionsAnswerPressEvent = (): void =>
  AppAnalytics.logEvent({ event: 'customer_questions_answer_press' });

/**
 * Logged for replies to answers and to other replies alike; the event doesn't tell them apart.
 */
export const customerQuestionsReplyPressEvent = (): void =>
  AppAnalytics.logEvent({ event: 'customer_questions_reply_press' });

export const customerQuestionsHeartPressEvent = (): void =>
  AppAnalytics.logEvent({ event: 'customer_questions_heart_press' });

export const customerQuestionsIsGuestEvent = (): void =>
  AppAnalytics.logEvent({ event: 'customer_questions_is_a_guest' });

export const customerQuestionsSearchPressEvent = (): void =>
  AppAnalytics.logEvent({ event: 'customer_questions_search_press' });

export const postQuestionPressEvent = (): void =>
  AppAnalytics.logEvent({ event: 'post_a_question_press' });

/**
 * The parameter's name is also the key that is sent, through the shorthand property, so renaming
 * it would change the logged data.
 */
export const customerQuestionsSubmitQuestionErrorEvent = (error_message: string): void =>
  AppAnalytics.logEvent({ event: 'customer_questions_submit_question_error', error_message });

export const customerQuestionsSubmitReplyErrorEvent = (error_message: string): void =>
  AppAnalytics.logEvent({ event: 'customer_questions_submit_reply_error', error_message });
