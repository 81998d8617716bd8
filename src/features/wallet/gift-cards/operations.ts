/*
 * Defines the store operations that load and change the saved gift cards. Adding, deleting and
 * merging go through change, which is given a function to send the request, one to read the wallet
 * and one to recognise the wanted result in it. Adding and deleting reload the cards only after a
 * success, merging and choosing the primary card after any outcome. Since reload doesn't wait, an
 * operation may return before the stored cards are up to date.
 */
import { change } from '@/api/http/change';
import { sumAmounts } from '@/core/format/money';
import { failureToast, successToast } from '@/core/messages/toasts';
import { type OperationTools, operation } from '@/core/store/operation';
import { GiftCardsApi } from './api';
import { addGiftCardEvent, getGiftCardsErrorEvent } from './events';
import type { WalletBalanceModel } from './models';

const UPDATES_GIFT_CARDS = { resource: 'saved gift cards' };
const UPDATES_SOME = { ...UPDATES_GIFT_CARDS, isPart: true };

export const getGiftCards = operation(
  'getGiftCards',
  async () => {
    const result = await GiftCardsApi.getGiftCards();
    if (result.error) getGiftCardsErrorEvent(result.error);
    return result;
  },
  UPDATES_GIFT_CARDS,
);

/** Reloads the cards after a change, without waiting for the result. */
function reload({ dispatch, hasLeft }: OperationTools): void {
  if (!hasLeft()) dispatch(getGiftCards());
}

const storedCards = ({ getState }: OperationTools) => Object.values(getState().giftCards.entities);

interface GiftCardEntry {
  number: string;
  pin: string;
  /** Whether the number was scanned with the camera. */
  isCamera?: boolean;
}

export const addGiftCard = operation(
  'addGiftCard',
  async ({ number, pin, isCamera }: GiftCardEntry, tools) => {
    const isIn = (wallet: WalletBalanceModel[]) => wallet.some((card) => card.number === number);
    const result = await change<WalletBalanceModel[]>(tools, {
      what: ['add gift card', number, pin],
      send: () => GiftCardsApi.addGiftCard(number, pin),
      read: GiftCardsApi.getGiftCards,
      shown: () => storedCards(tools),
      // The card has to be new: one that was in the wallet before says nothing about this request.
      // With A before and A and B now, adding B is found, but adding A isn't. The match returns
      // the wallet itself, which becomes the data of the result.
      find: (wallet, before = []) => !isIn(before) && isIn(wallet) && wallet,
    });
    if (result.error) return result;
    addGiftCardEvent(isCamera);
    reload(tools);
    return result;
  },
  UPDATES_SOME,
);

/**
 * Sends the request straight to the API, without looking for the card in the wallet, and without
 * the event and the reload of addGiftCard.
 */
export const addGiftCardFromScan = operation(
  'addGiftCardFromScan',
  ({ number, pin }: GiftCardEntry) => GiftCardsApi.addGiftCard(number, pin),
);

export const deleteGiftCard = operation(
  'deleteGiftCard',
  async (cardNumber: string, tools) => {
    const result = await change<true, WalletBalanceModel[]>(tools, {
      what: ['delete gift card', cardNumber],
      send: () => GiftCardsApi.deleteGiftCard(cardNumber),
      read: GiftCardsApi.getGiftCards,
      // Only the absence of the number counts, so a card that was already gone is also taken as
      // deleted.
      find: (wallet) => !wallet.some(({ number }) => number === cardNumber),
    });
    if (result.error) {
      tools.dispatch(failureToast('Error removing card'));
      return result;
    }
    tools.dispatch(successToast('Gift Card removed'));
    reload(tools);
    return result;
  },
  UPDATES_SOME,
);

/**
 * Numbers that aren't in the wallet add nothing, and an unknown balance counts as 0.
 */
const worthOf = (wallet: WalletBalanceModel[], numbers: string[]) =>
  sumAmounts(
    ...wallet.filter(({ number }) => numbers.includes(number)).map(({ balance }) => balance ?? 0),
  );

/** Moves the balances of all cards to the first one. */
export const mergeGiftCards = operation(
  'mergeGiftCards',
  async (cardNumbers: string[], tools) => {
    const [target = '', ...sources] = cardNumbers;
    const result = await change<true, WalletBalanceModel[]>(tools, {
      what: ['merge gift cards', cardNumbers],
      send: () => GiftCardsApi.mergeGiftCards(cardNumbers),
      read: GiftCardsApi.getGiftCards,
      shown: () => storedCards(tools),
      // Merging B with 5 into A with 10 is found once B is worth 0 and A at least 15. A source
      // that is no longer in the wallet is also worth 0.
      find: (wallet, before = []) =>
        worthOf(wallet, sources) === 0 &&
        // Other cards may have been merged into the same one since.
        worthOf(wallet, [target]) >= worthOf(before, cardNumbers),
    });
    // Reload even after a failure, because some balances may have been moved.
    reload(tools);
    return result;
  },
  UPDATES_SOME,
);

export const getGiftCardHistory = operation('getGiftCardHistory', (cardNumber: string) =>
  GiftCardsApi.getGiftCardHistory(cardNumber),
);

/**
 * The reload starts even if the request failed; the result is passed on unchanged.
 */
export const updatePrimaryGiftCard = operation(
  'updatePrimaryGiftCard',
  async (card: string, tools) => {
    const result = await GiftCardsApi.updatePrimaryGiftCard(card);
    reload(tools);
    return result;
  },
  UPDATES_SOME,
);
