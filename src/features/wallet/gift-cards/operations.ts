import { type OperationTools, operation } from '@/core/store/operation';
import { addToast, failureToast } from '@/core/toasts/slice';
import { GiftCardsApi } from './api';
import { addGiftCardEvent, getGiftCardsErrorEvent } from './events';

export const getGiftCards = operation('getGiftCards', async () => {
  const result = await GiftCardsApi.getGiftCards();
  if (result.error) getGiftCardsErrorEvent(result.error);
  return result;
});

/** Nobody waits for the list that follows a change. */
function reload({ dispatch, hasLeft }: OperationTools): void {
  if (!hasLeft()) dispatch(getGiftCards());
}

interface GiftCardEntry {
  number: string;
  pin: string;
  /** Whether the camera has read the number. */
  isCamera?: boolean;
}

export const addGiftCard = operation(
  'addGiftCard',
  async ({ number, pin, isCamera }: GiftCardEntry, tools) => {
    const result = await GiftCardsApi.addGiftCard(number, pin);
    if (result.error) return result;
    addGiftCardEvent(isCamera);
    reload(tools);
    return result;
  },
);

export const addGiftCardFromScan = operation(
  'addGiftCardFromScan',
  ({ number, pin }: GiftCardEntry) => GiftCardsApi.addGiftCard(number, pin),
);

export const deleteGiftCard = operation('deleteGiftCard', async (cardNumber: string, tools) => {
  const result = await GiftCardsApi.deleteGiftCard(cardNumber);
  if (result.error) {
    tools.dispatch(failureToast('Error removing card'));
    return result;
  }
  tools.dispatch(addToast({ message: 'Gift Card removed', icon: 'success' }));
  reload(tools);
  return result;
});

/** Of the cards' numbers, the first is that of the card which keeps it all. */
export const mergeGiftCards = operation('mergeGiftCards', async (cardNumbers: string[], tools) => {
  const result = await GiftCardsApi.mergeGiftCards(cardNumbers);
  // Also after a failure: some of it may have been moved.
  reload(tools);
  return result;
});

export const getGiftCardHistory = operation('getGiftCardHistory', (cardNumber: string) =>
  GiftCardsApi.getGiftCardHistory(cardNumber),
);

export const updatePrimaryGiftCard = operation(
  'updatePrimaryGiftCard',
  async (card: string, tools) => {
    const result = await GiftCardsApi.updatePrimaryGiftCard(card);
    if (!result.error) reload(tools);
    return result;
  },
);
