import { createSlice } from '@reduxjs/toolkit';
import type { HttpErrorResponseModel } from '@/core/errors/requestError';
import { reactions } from '@/core/store/reactions';
import { resetFields } from '@/core/store/resetFields';
import { otherCustomerSignedIn } from '@/core/store/shopper';
import type { ContentDocument } from '@/features/content/documents/models';
import { getOffersContent } from '@/features/content/documents/operations';
import type { AccountOffersModel } from './models';
import { getAccountOffers } from './operations';

interface OffersState {
  accountOfferIds: string[];
  accountOfferEntities: Record<string, AccountOffersModel>;
  contentOfferIds: string[];
  contentOfferEntities: Record<string, ContentDocument>;
  isPendingGetAccountOffers: boolean;
  isPendingGettingOffersContent: boolean;
  isPendingActivateOfferAction: boolean;
  getAccountOffersError: HttpErrorResponseModel | null;
  error: HttpErrorResponseModel | null;
  isPending: boolean;
}

const initialState: OffersState = {
  accountOfferIds: [],
  accountOfferEntities: {},
  contentOfferIds: [],
  contentOfferEntities: {},
  isPendingGetAccountOffers: false,
  isPendingGettingOffersContent: false,
  isPendingActivateOfferAction: false,
  getAccountOffersError: null,
  error: null,
  isPending: false,
};

declare module '@/core/store/state' {
  interface RootState {
    offers: OffersState;
  }
}

const slice = createSlice({
  name: 'offers',
  initialState,
  reducers: {
    clearUserOfferState: (state) =>
      resetFields(state, initialState, [
        'error',
        'isPending',
        'contentOfferIds',
        'contentOfferEntities',
        'isPendingGetAccountOffers',
        'isPendingGettingOffersContent',
        'isPendingActivateOfferAction',
      ]),
  },
  extraReducers: reactions((on, builder) => {
    builder.addCase(otherCustomerSignedIn, () => initialState);
    on(getAccountOffers, {
      pending: 'isPendingGetAccountOffers',
      error: 'getAccountOffersError',
    }).fulfilled((state, offers) => {
      state.accountOfferIds = offers.map(({ key }) => key);
      state.accountOfferEntities = Object.fromEntries(offers.map((offer) => [offer.key, offer]));
    });
    on(getOffersContent, { pending: 'isPendingGettingOffersContent' }).fulfilled(
      (state, { responses }) => {
        const entries = responses.flatMap(({ content }) => {
          const key = content?._meta?.deliveryKey;
          return content && key ? [[key, content] as const] : [];
        });
        state.contentOfferIds = entries.map(([key]) => key);
        state.contentOfferEntities = Object.fromEntries(entries);
      },
    );
  }),
});

export const { clearUserOfferState } = slice.actions;
export const offersReducer = slice.reducer;
