import { createSlice, original } from '@reduxjs/toolkit';
import type { HttpErrorResponseModel } from '@/core/errors/requestError';
import { reuseEqual } from '@/core/records/reuseEqual';
import { reactions } from '@/core/store/reactions';
import { resetFields } from '@/core/store/resetFields';
import { onShopperForgotten } from '@/core/store/shopper';
import type { ContentDocument, OfferAnswer } from '@/features/content/documents/models';
import { getOffersContent } from '@/features/content/documents/operations';
import type { AccountOffersModel } from './models';
import { activateAccountOffer, deactivateAccountOffer, getAccountOffers } from './operations';
import { isYetToCome } from './status';

interface OffersState {
  accountOfferIds: string[];
  accountOfferEntities: Record<string, AccountOffersModel>;
  contentOfferIds: string[];
  contentOfferEntities: Record<string, ContentDocument>;
  /** Hidden by the content service. */
  hiddenContentOfferIds: string[];
  /** Not found by the content service. */
  failedContentOfferIds: string[];
  /** Whether the last request for content failed for at least some offers. */
  hasMissedContent: boolean;
  isPendingGetAccountOffers: boolean;
  isPendingGettingOffersContent: boolean;
  isPendingActivateOfferAction: boolean;
  /** Whether the offers have ever been requested. */
  hasFetchedAccountOffers: boolean;
  getAccountOffersError: HttpErrorResponseModel | null;
  /** The error of the last failed activation or deactivation. */
  error: HttpErrorResponseModel | null;
  isPending: boolean;
}

const initialState: OffersState = {
  accountOfferIds: [],
  accountOfferEntities: {},
  contentOfferIds: [],
  contentOfferEntities: {},
  hiddenContentOfferIds: [],
  failedContentOfferIds: [],
  hasMissedContent: false,
  isPendingGetAccountOffers: false,
  isPendingGettingOffersContent: false,
  isPendingActivateOfferAction: false,
  hasFetchedAccountOffers: false,
  getAccountOffersError: null,
  error: null,
  isPending: false,
};

declare module '@/core/store/state' {
  interface RootState {
    offers: OffersState;
  }
}

const isHidden = ({ hideInApp, hideUntil }: ContentDocument): boolean =>
  hideInApp === true || (typeof hideUntil === 'string' && isYetToCome(hideUntil));

/** Sorts the offers' content into shown, hidden and failed. */
function sortContent(responses: OfferAnswer[], held?: OffersState['contentOfferEntities']) {
  const shown = new Map<string, ContentDocument>();
  const hiddenContentOfferIds: string[] = [];
  const failedContentOfferIds: string[] = [];
  for (const { content, error } of responses) {
    const missing = error?.data?.deliveryKey;
    const key = content?._meta?.deliveryKey;
    if (missing) failedContentOfferIds.push(missing);
    else if (content && key) {
      if (isHidden(content)) hiddenContentOfferIds.push(key);
      else shown.set(key, reuseEqual(held, key, content));
    }
  }
  return {
    contentOfferIds: [...shown.keys()],
    contentOfferEntities: Object.fromEntries(shown),
    hiddenContentOfferIds,
    failedContentOfferIds,
  };
}

type OffersContent = ReturnType<typeof sortContent>;

const KEYS = ['contentOfferIds', 'hiddenContentOfferIds', 'failedContentOfferIds'] as const;

/** Adds the stored content of offers for which the request failed. */
function withStored(content: OffersContent, held: OffersContent): OffersContent {
  const answered = KEYS.flatMap((keys) => content[keys]);
  const all = (keys: (typeof KEYS)[number]) => [
    ...content[keys],
    ...held[keys].filter((key) => !answered.includes(key)),
  ];
  return {
    contentOfferIds: all('contentOfferIds'),
    contentOfferEntities: { ...held.contentOfferEntities, ...content.contentOfferEntities },
    hiddenContentOfferIds: all('hiddenContentOfferIds'),
    failedContentOfferIds: all('failedContentOfferIds'),
  };
}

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
          'contentOfferIds',
          'contentOfferEntities',
          'hasMissedContent',
          'isPendingGetAccountOffers',
          'isPendingGettingOffersContent',
          'isPendingActivateOfferAction',
        ]),
      leftovers: () => initialState,
    });

    on(getAccountOffers, {
      pending: 'isPendingGetAccountOffers',
      error: 'getAccountOffersError',
    })
      .pending((state) => {
        state.hasFetchedAccountOffers = true;
      })
      .fulfilled((state, offers) => {
        state.accountOfferIds = offers.map(({ key }) => key);
        const held = original(state)?.accountOfferEntities;
        state.accountOfferEntities = Object.fromEntries(
          offers.map((offer) => [offer.key, reuseEqual(held, offer.key, offer)]),
        );
      });
    on(getOffersContent, { pending: 'isPendingGettingOffersContent' })
      .pending((state) => {
        state.hasFetchedAccountOffers = true;
        state.hasMissedContent = false;
      })
      .fulfilled((state, { responses, isIncomplete = false }) => {
        const held = original(state);
        const content = sortContent(responses, held?.contentOfferEntities);
        Object.assign(state, isIncomplete && held ? withStored(content, held) : content);
        state.hasMissedContent = isIncomplete;
      });
    for (const change of [activateAccountOffer, deactivateAccountOffer]) {
      on(change, { pending: 'isPendingActivateOfferAction', error: 'error' }).fulfilled(
        (state, offer) => {
          if (offer.key) state.accountOfferEntities[offer.key] = offer;
        },
      );
    }
  }),
});

export const { clearOffersError } = slice.actions;
export const offersReducer = slice.reducer;
