/*
 * Stores the customer's offers, their content and the state of the last activation or
 * deactivation. Loading the offers replaces both the key list and the entries, and loading content
 * then fills a separate record under the same keys. Activating or deactivating an offer updates
 * just its own entry. Both loads pass the previously stored record to `reuseEqual`, together with
 * each new item.
 */
import { createSlice, original } from '@reduxjs/toolkit';
import type { HttpErrorResponseModel } from '@/core/errors/requestError';
import { reuseEqual } from '@/core/records/reuseEqual';
import { reactions } from '@/core/store/reactions';
import { resetFields } from '@/core/store/resetFields';
import { onShopperForgotten } from '@/core/store/shopper';
import type { ContentDocument } from '@/features/content/documents/models';
import { getOffersContent } from '@/features/content/documents/operations';
import type { AccountOffersModel } from './models';
import { activateAccountOffer, deactivateAccountOffer, getAccountOffers } from './operations';
import { isYetToCome } from './status';

interface OffersState {
  /**
   * The keys in the order of the server's answer. Selectors take their order from here, not from
   * the record of entries.
   */
  accountOfferIds: string[];
  accountOfferEntities: Record<string, AccountOffersModel>;
  /** The texts and images of the offers to show, by key. */
  contentOfferEntities: Record<string, ContentDocument>;
  isPendingActivateOfferAction: boolean;
  /** The error of the last failed activation or deactivation. */
  error: HttpErrorResponseModel | null;
  isPending: boolean;
}

const initialState: OffersState = {
  accountOfferIds: [],
  accountOfferEntities: {},
  contentOfferEntities: {},
  isPendingActivateOfferAction: false,
  error: null,
  isPending: false,
};

/**
 * Adds `offers` to the shared `RootState` by declaration merging, so selectors can read it with
 * its type. This has no effect at runtime: the reducer has to be mounted under the same name.
 */
declare module '@/core/store/state' {
  interface RootState {
    offers: OffersState;
  }
}

/**
 * Only a literal `true` hides content for good. A `hideUntil` of "3/5/2025" hides it until that
 * day starts on the phone, judged when the content arrives and not again afterwards.
 */
const isHidden = ({ hideInApp, hideUntil }: ContentDocument): boolean =>
  hideInApp === true || (typeof hideUntil === 'string' && isYetToCome(hideUntil));

const slice = createSlice({
  name: 'offers',
  initialState,
  reducers: {
    clearOffersError(state) {
      state.error = null;
    },
  },
  extraReducers: reactions((on, builder) => {
    onShopperForgotten(builder, {
      userState: (state) =>
        resetFields(state, initialState, [
          'error',
          'isPending',
          'contentOfferEntities',
          'isPendingActivateOfferAction',
        ]),
      leftovers: () => initialState,
    });

    on(getAccountOffers).fulfilled((state, offers) => {
      state.accountOfferIds = offers.map(({ key }) => key);
      // `original` gives the plain record from before this action instead of Immer's draft, so
      // that no draft proxies are handed to `reuseEqual`.
      const held = original(state)?.accountOfferEntities;
      state.accountOfferEntities = Object.fromEntries(
        offers.map((offer) => [offer.key, reuseEqual(held, offer.key, offer)]),
      );
    });
    on(getOffersContent).fulfilled((state, { responses, isIncomplete = false }) => {
      const held = original(state)?.contentOfferEntities;
      // Keep the stored content of offers for which the request failed.
      const documents = isIncomplete ? { ...held } : {};
      // Suppose A and B are stored and the answer holds only B. If it is complete, `documents`
      // started empty and A disappears; if it is incomplete, A stays and B is replaced.
      for (const { content, error } of responses) {
        // A failed response has no content, so its key is taken from the error. A response without
        // a key in either place can't be assigned to an offer and is skipped.
        const key = content?._meta?.deliveryKey ?? error?.data?.deliveryKey;
        if (!key) continue;
        // Hidden content and errors that name a key both reach the `else`, which also removes a
        // copy carried over from `held`.
        if (content && !isHidden(content)) documents[key] = reuseEqual(held, key, content);
        else delete documents[key];
      }
      state.contentOfferEntities = documents;
    });
    // Both operations share one pending flag and one error. For an activation, the entry is
    // updated only after the attempt to put the offer on the cart has settled, because the
    // operation waits for that before it returns.
    for (const change of [activateAccountOffer, deactivateAccountOffer]) {
      on(change, { pending: 'isPendingActivateOfferAction', error: 'error' }).fulfilled(
        (state, offer) => {
          // Replaces the entry without touching `accountOfferIds`, so the position in the list
          // doesn't change. An answer without a key is ignored.
          if (offer.key) state.accountOfferEntities[offer.key] = offer;
        },
      );
    }
  }),
});

export const { clearOffersError } = slice.actions;
export const offersReducer = slice.reducer;
