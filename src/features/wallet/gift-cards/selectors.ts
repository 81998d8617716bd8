/*
 * Derives what the wallet shows from the gift card state. The ids and entities are joined into one
 * ordered list, which is then split into rewards cards and gift cards, and the sums, ids and card
 * numbers are computed from these lists. createSelector keeps each result until its inputs change,
 * so components don't render again for equal lists. Whether the cards were loaded or failed to
 * load comes from the read status of getGiftCards, not from the slice's own fields.
 */
import { createSelector } from '@reduxjs/toolkit';
import { selectIsCustomer } from '@/api/auth/selectors';
import { UIMessages } from '@/core/constants/messages';
import { FormatUtility, sumAmounts } from '@/core/format/money';
import { own } from '@/core/records/own';
import { selectReadStatus } from '@/core/store/reads';
import type { RootState } from '@/core/store/state';
import type { GiftCardModel } from './models';
import { getGiftCards } from './operations';

const isRewardsCard = ({ isDigitalRewardsCard }: GiftCardModel) => isDigitalRewardsCard;
const isGiftCard = (card: GiftCardModel) => !isRewardsCard(card);
/**
 * A card without a known balance passes this test, because null and undefined are not 0. In sumOf
 * the same card adds 0.
 */
const hasBalance = ({ balance }: GiftCardModel) => balance !== 0;
const idsOf = (cards: GiftCardModel[]) => cards.map(({ id }) => id);
const numbersOf = (cards: GiftCardModel[]) => cards.map(({ number }) => number);
const sumOf = (cards: GiftCardModel[]) => sumAmounts(...cards.map(({ balance }) => balance ?? 0));

// Loading
export const selectGiftCardsIsPending = ({ giftCards }: RootState) => giftCards.isPending;
const selectWalletRead = (state: RootState) => selectReadStatus(state, getGiftCards, undefined);
/** Guests have no wallet. */
export const selectShouldFetchGiftCards = (state: RootState): boolean =>
  selectIsCustomer(state) && !selectWalletRead(state).wasAnswered;
/** Whether the cards failed to load. Failed changes don't count. */
export const selectHasGiftCardError = (state: RootState) => selectWalletRead(state).hasFailed;

/** Why the service refused the last new card. */
export const selectGiftCardErrorMessage = ({ giftCards }: RootState) =>
  giftCards.error?.messageFromData ?? '';

// All cards, the primary one first
export const selectGiftCardDetails = ({ giftCards }: RootState, cardId: string) =>
  own(giftCards.entities, cardId) ?? null;

/**
 * The ids supply the order and the entities the cards. An id without an entity is dropped, so the
 * selectors built on this list don't have to handle undefined.
 */
const selectWalletCards = createSelector(
  ({ giftCards }: RootState) => giftCards.ids,
  ({ giftCards }: RootState) => giftCards.entities,
  (ids, cards) => ids.map((id) => own(cards, id)).filter((card) => card !== undefined),
);
export const selectHasSavedGiftCards = (state: RootState) => selectWalletCards(state).length > 0;
export const selectGiftCardsBalanceAsNumber = createSelector(selectWalletCards, sumOf);
/**
 * The same selector under a second name. It covers both kinds of cards, unlike
 * selectTotalGiftCardSum, which leaves out the rewards cards.
 */
export const selectTotalGiftCardAmountAvailable = selectGiftCardsBalanceAsNumber;
export const selectUpdatePrimaryGiftCardIsPending = ({ giftCards }: RootState) =>
  giftCards.isPendingPrimaryCardUpdate;

/**
 * Creates a selector for the ids of one kind of cards: "all", "reward" or "gift". Each component
 * needs its own, so that its result stays memoized.
 */
export const createSelectGiftCardIds = () =>
  createSelector(
    selectWalletCards,
    (_: RootState, kind: string) => kind,
    (cards, kind) => {
      if (kind === 'all') return idsOf(cards);
      if (kind === 'reward') return idsOf(cards.filter(isRewardsCard));
      // An unknown kind gives an empty list instead of an error.
      return kind === 'gift' ? idsOf(cards.filter(isGiftCard)) : [];
    },
  );

// Rewards cards
export const selectDigitalRewardsCards = createSelector(selectWalletCards, (cards) =>
  cards.filter(isRewardsCard),
);
export const selectRewardCardIds = createSelector(selectDigitalRewardsCards, idsOf);
export const selectHasRewardsCard = (state: RootState) =>
  selectDigitalRewardsCards(state).length > 0;
export const selectDigitalRewardsCardNumber = createSelector(selectDigitalRewardsCards, numbersOf);
/**
 * Undefined if the wallet has no rewards card. With several, the first in wallet order is taken,
 * so a primary one wins.
 */
export const selectDigitalRewardsNumber = (state: RootState): string | undefined =>
  selectDigitalRewardsCardNumber(state)[0];

export const selectCurrentRewardsBalanceAsNumber = createSelector(selectDigitalRewardsCards, sumOf);
/**
 * Returns a text in every state: a placeholder after a failure or during the first load, otherwise
 * the formatted sum. The order of the checks matters, because a failed read may also be one that
 * was never answered.
 */
export function selectCurrentRewardsBalance(state: RootState): string {
  const { wasAnswered, hasFailed, isPending } = selectWalletRead(state);
  // A failure hides the balance even if older cards are still in the store. While another attempt
  // is pending, the lines below decide instead.
  if (hasFailed && !isPending) return UIMessages.EMPTY_TEXT;
  // Cards that are already in the store are shown without waiting for the answer. Once there is an
  // answer, a wallet without rewards cards gets the formatted sum of an empty list rather than the
  // loading text.
  if (!wasAnswered && !selectHasRewardsCard(state)) return UIMessages.LOADING_TEXT;
  return FormatUtility.toCurrency(selectCurrentRewardsBalanceAsNumber(state));
}

// Gift cards
export const selectGiftCardsCards = createSelector(selectWalletCards, (cards) =>
  cards.filter(isGiftCard),
);
export const selectSavedGiftCardIdsWithNonZeroBalance = createSelector(
  selectGiftCardsCards,
  (cards) => idsOf(cards.filter(hasBalance)),
);
export const selectSavedGiftCardNumbers = createSelector(selectGiftCardsCards, numbersOf);
export const selectSavedGiftCardNumbersWithNonZeroBalance = createSelector(
  selectGiftCardsCards,
  (cards) => numbersOf(cards.filter(hasBalance)),
);
export const selectTotalGiftCardSum = createSelector(selectGiftCardsCards, sumOf);

// Both kinds, rewards cards first
export const selectWalletRewardsSheetCards = createSelector(
  selectDigitalRewardsCards,
  selectGiftCardsCards,
  (rewardsCards, giftCards) => [...rewardsCards, ...giftCards],
);
export const selectShowWalletRewardsSheet = (state: RootState) =>
  selectWalletRewardsSheetCards(state).length > 0;
export const selectSavedGiftCardIds = createSelector(selectWalletRewardsSheetCards, idsOf);
export const selectDigitalRewardAndGiftCardIds = selectSavedGiftCardIds;
/**
 * Rewards cards come first in this list, so searching from the end prefers a gift card if one of
 * each kind is marked as primary. The result is an empty string if no card is.
 */
export const selectPrimaryGiftCardId = (state: RootState): string =>
  selectWalletRewardsSheetCards(state).findLast(({ isPrimary }) => isPrimary)?.id ?? '';

/**
 * Unknown ids and missing balances add 0, and a repeated id counts each time. With a balance of 5
 * for "a" and no card "x", the ids a, a, x give 10.
 */
export const selectSelectedGiftCardBalanceTotal = (state: RootState, cardIds: string[]): number =>
  sumAmounts(...cardIds.map((id) => selectGiftCardDetails(state, id)?.balance ?? 0));

// Recently added cards. A card that was added twice appears twice.
export const selectRecentlyUploadedGiftCardNumbers = ({ giftCards }: RootState) =>
  giftCards.recentlyUploadedGiftCardNumbers;

/** Contains undefined for each card that isn't in the loaded list yet. */
export const selectRecentlyUploadedGiftCardSummaries = createSelector(
  selectRecentlyUploadedGiftCardNumbers,
  selectWalletCards,
  (numbers, cards) => numbers.map((number) => cards.find((card) => card.number === number)),
);

/** Empty until the loaded list contains all recently added cards. */
export const selectRecentlyUploadedGiftCardsTotal = createSelector(
  selectRecentlyUploadedGiftCardSummaries,
  (summaries) => {
    const cards = summaries.filter((card) => card !== undefined);
    // Compares the counts to find out whether a card is still missing: two numbers with one loaded
    // card give 1 and 2, so the text stays empty. Without any numbers both counts are 0, and the
    // sum of an empty list is formatted.
    return cards.length === summaries.length ? FormatUtility.toCurrency(sumOf(cards)) : '';
  },
);
