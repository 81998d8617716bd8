/*
 * Reports what shoppers do with gift and rewards cards to the analytics. Most functions log a
 * fixed event straight away, and the failed load of the cards goes through sendEvent instead.
 * Views from the account and from the wallet have separate events, so the caller must choose the
 * one for its place.
 */
import type { HttpErrorResponseModel } from '@/core/errors/requestError';
import { AppAnalytics } from '@/core/reports/analytics';
import { sendEvent } from '@/core/reports/events';

/**
 * A missing isCamera counts as the keyboard.
 */
export const addGiftCardEvent = (isCamera?: boolean): void =>
  AppAnalytics.logEvent({ event: 'add_gift_card', entry_type: isCamera ? 'camera' : 'keyboard' });

export const batchAddGiftCardEvent = (entry_count: number): void =>
  AppAnalytics.logEvent({ event: 'batch_add_gift_card', entry_count });

/**
 * The event is built inside a callback, so reading the error's message is left to sendEvent.
 */
export const getGiftCardsErrorEvent = (error: HttpErrorResponseModel): void =>
  sendEvent('getGiftCardsErrorEvent', () => ({
    event: 'get_gift_cards_error',
    error_message: error.messageFromData,
  }));

export const viewGiftCardsEvent = (): void =>
  AppAnalytics.logEvent({ event: 'account_view_gift_cards' });

export const viewRewardsCardsEvent = (): void =>
  AppAnalytics.logEvent({ event: 'account_view_rewards_cards' });

export const viewGiftCardDetailsEvent = (): void =>
  AppAnalytics.logEvent({ event: 'view_gift_card_details' });

export const walletViewGiftCardsEvent = (): void =>
  AppAnalytics.logEvent({ event: 'wallet_view_gift_cards' });

export const walletViewRewardCardsEvent = (): void =>
  AppAnalytics.logEvent({ event: 'wallet_view_rewards_cards' });
