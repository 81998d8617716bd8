import { queuedApi } from '@/api/http/queuedApi';
import type { Options } from '@/api/http/request';
import { AS_SENT, answerOf, doneOf, mobileApi, modelOf, modelsOf } from '@/api/http/service';
import { API_PATHS } from '@/api/paths';
import { segment } from '@/core/text/segment';
import { GiftCardHistoryModel, GiftCardModel, WalletBalanceModel } from './models';

const wallet = queuedApi();

const pathOf = (card: string) => `${API_PATHS.giftCards}/${segment(card)}`;

/** The gift cards in the customer's wallet, identified by their full number. */
export const GiftCardsApi = {
  getGiftCards: (options?: Options) =>
    modelsOf(wallet.get(API_PATHS.giftCards, undefined, options), GiftCardModel, AS_SENT),

  getGiftCardHistory: (cardNumber: string) =>
    modelOf(
      mobileApi.post(API_PATHS.giftCardHistory, { cardNumber }),
      GiftCardHistoryModel,
      AS_SENT,
    ),

  /** The response contains the balances of all cards in the wallet. */
  addGiftCard: (number: string, pin: string) =>
    modelsOf(wallet.post(API_PATHS.giftCards, { number, pin }), WalletBalanceModel, AS_SENT),

  /** Moves the balances of all other cards to the first one. */
  mergeGiftCards: ([destinationCardNumber, ...sourceCardNumbers]: string[]) =>
    doneOf(
      wallet.post(`${API_PATHS.giftCards}/merge`, { sourceCardNumbers, destinationCardNumber }),
    ),

  updatePrimaryGiftCard: (card: string) => answerOf(wallet.put(`${pathOf(card)}/make-primary`, {})),

  deleteGiftCard: (cardNumber: string) => doneOf(wallet.delete(pathOf(cardNumber))),
};
