/*
 * Checks the offers applied to the cart against the status that the customer's account gives them.
 * One memoized selector sorts the applied keys into groups, and the plain selectors after it read
 * from that result, so they share one computation until an input changes. A single key can also be
 * checked without the cart.
 */
import { createSelector } from '@reduxjs/toolkit';
import { own } from '@/core/records/own';
import type { RootState } from '@/core/store/state';
import type { AccountOffersModel } from '@/features/wallet/offers/models';
import { selectAccountOffers } from '@/features/wallet/offers/selectors';
import { OfferStatus } from '@/features/wallet/offers/status';
import { baseKeyOf } from './offerKeys';
import { selectCartOffersApplied } from './selectors';

type AccountOffers = Readonly<Record<string, AccountOffersModel>>;

/**
 * The exact key wins over its base key. Undefined means that neither was found, which counts as
 * invalid below.
 */
const statusIn = (offers: AccountOffers, key: string) =>
  (own(offers, key) ?? own(offers, baseKeyOf(key)))?.status;

export const selectIsOfferRedeemed = (state: RootState, offerKey: string): boolean =>
  statusIn(selectAccountOffers(state), offerKey) === OfferStatus.REDEEMED;

/** The discounts on the cart whose offers are redeemed, expired or not the customer's. */
export const selectCartOffersValidation = createSelector(
  selectCartOffersApplied,
  selectAccountOffers,
  (applied, offers) => {
    const withStatus = (status?: string) =>
      applied.filter((key) => statusIn(offers, key) === status);
    const redeemedOfferKeys = withStatus(OfferStatus.REDEEMED);
    return {
      hasRedeemedOffers: redeemedOfferKeys.length > 0,
      redeemedOfferKeys,
      expiredOfferKeys: withStatus(OfferStatus.EXPIRED),
      /** Not among the customer's offers. */
      invalidOfferKeys: withStatus(undefined),
    };
  },
);

export const selectHasRedeemedOffersInCart = (state: RootState): boolean =>
  selectCartOffersValidation(state).hasRedeemedOffers;

/**
 * Returns the memoized array itself, so its reference is stable between changes and callers must
 * not mutate it.
 */
export const selectRedeemedOfferKeysInCart = (state: RootState): string[] =>
  selectCartOffersValidation(state).redeemedOfferKeys;

/**
 * Broader than `invalidOfferKeys`: redeemed and expired offers count too.
 */
export function selectHasInvalidOffersInCart(state: RootState): boolean {
  const { redeemedOfferKeys, expiredOfferKeys, invalidOfferKeys } =
    selectCartOffersValidation(state);
  return [redeemedOfferKeys, expiredOfferKeys, invalidOfferKeys].some(({ length }) => length > 0);
}
