/*
 * Turns the stored offers into the lists and the single-offer view that the screens read. A key
 * counts as shown only if content is stored for it, and that filtered list feeds the status groups
 * and the cart offers. The details of one offer merge its account entry, its content and the state
 * of the cart, and the check for an offer missing on the cart takes the offer type from them. A
 * future start date overrides the stored status in both paths.
 */
import { createSelector } from '@reduxjs/toolkit';
import { currentDay } from '@/core/dates/today';
import { reasonOf } from '@/core/errors/reason';
import { own } from '@/core/records/own';
import type { RootState } from '@/core/store/state';
import { isListed } from '@/features/cart/offers/offerKeys';
import { isForCarts, OfferType, offerTypeFormatter } from './kind';
import { ContentOfferModel } from './models';
import { determineOfferStatus, isUsable, OfferStatus } from './status';

export const selectIsPendingActivateOfferAction = ({ offers }: RootState) =>
  offers.isPendingActivateOfferAction;
export const selectOffersErrorMessage = ({ offers: { error } }: RootState): string =>
  reasonOf(error);

// The customer's offers
export const selectAccountOffers = ({ offers }: RootState) => offers.accountOfferEntities;

/** Without offers that are hidden or have no content. */
export const selectAccountOfferIds = createSelector(
  ({ offers }: RootState) => offers.accountOfferIds,
  ({ offers }: RootState) => offers.contentOfferEntities,
  (keys, documents) => keys.filter((key) => own(documents, key)),
);

/**
 * Keeps the order of the keys and skips those without an account entry. `currentDay` is an input
 * although the result function doesn't take it: a new day makes the selector run again, which is
 * needed because `determineOfferStatus` reads the clock. Otherwise an offer could stay "Upcoming"
 * after its start date.
 */
const selectShownOffers = createSelector(
  selectAccountOfferIds,
  selectAccountOffers,
  currentDay,
  (keys, offers) =>
    keys
      .map((key) => own(offers, key))
      .filter((offer) => offer !== undefined)
      .map(({ key, status, offerDate }) => ({
        key,
        status: determineOfferStatus(status, offerDate.startDate),
      })),
);

/**
 * Splits on "Expired" alone, so redeemed and upcoming offers land in `activeOfferIds` too. An
 * offer stored as "Expired" whose start date is in the future has already become "Upcoming" here.
 */
export const selectAccountOffersGroupedByStatus = createSelector(selectShownOffers, (offers) => {
  const isExpired = ({ status }: { status: string }) => status === OfferStatus.EXPIRED;
  return {
    activeOfferIds: offers.filter((offer) => !isExpired(offer)).map(({ key }) => key),
    expiredOfferIds: offers.filter(isExpired).map(({ key }) => key),
  };
});

/** The offers that the customer can still use for a cart. */
export const selectAvailableCartOfferIds = createSelector(
  selectShownOffers,
  ({ offers }: RootState) => offers.contentOfferEntities,
  (offers, documents) =>
    offers
      .filter(({ status }) => isUsable(status))
      .map(({ key }) => key)
      .filter((key) =>
        isForCarts(offerTypeFormatter(ContentOfferModel(own(documents, key)).offerType)),
      ),
);

// One offer
const isOnCart = ({ cart }: RootState, offerKey: string): boolean =>
  isListed(offerKey, cart.cartDetails?.cartOffers);

/** Whether an offer for carts is missing on the current one. */
export const selectIsMissingOnCart = (state: RootState, offerKey: string): boolean =>
  isForCarts(selectOfferDetailsByKey(state, offerKey).offerType) && !isOnCart(state, offerKey);

/** An offer with its content. The object stays the same until the data changes. */
export const selectOfferDetailsByKey = createSelector(
  (state: RootState, offerKey: string) => own(selectAccountOffers(state), offerKey),
  ({ offers }: RootState, offerKey: string) => own(offers.contentOfferEntities, offerKey),
  isOnCart,
  currentDay,
  (account, document, isApplied) => {
    const { numberOfUses, activatedLabel, ctaLabel, ...content } = ContentOfferModel(document);
    // Both dates come from the same source: the account entry if there is one, otherwise the
    // content. They are never mixed.
    const { startDate, endDate } = (account ?? content).offerDate;
    // Without an account entry the status is undefined, unless the start date makes it "Upcoming".
    // Neither is usable, so `showButton` is then false.
    const status = determineOfferStatus(account?.status, startDate);
    const offerType = offerTypeFormatter(content.offerType);

    // Only an active offer departs from `ctaLabel`. An active in-store ticket gets
    // `activatedLabel` at once, while other active types get it only when they are on the cart.
    const buttonLabel = () => {
      if (status !== OfferStatus.ACTIVE) return ctaLabel;
      const isReady = isApplied || offerType === OfferType.IN_STORE_TICKET;
      return isReady ? activatedLabel : 'Apply to Cart ';
    };

    // `??` falls back only on null or undefined, so a `maxUsages` or `rollingDays` of 0 on the
    // account is kept.
    return {
      ...content,
      id: account?.id ?? '',
      key: account?.key ?? '',
      status,
      offerType,
      startDate,
      endDate,
      rollingDays: account?.offerDate.rollingDays ?? content.offerDate.rollingDays,
      maxUsages: account?.maxUsages ?? numberOfUses,
      usages: account?.usages ?? 0,
      barcodeId: account?.barcodeId ?? '',
      buttonLabel: buttonLabel(),
      showButton: isUsable(status),
    };
  },
);
