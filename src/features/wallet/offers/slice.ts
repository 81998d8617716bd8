import { createSlice, original } from '@reduxjs/toolkit';
import type { HttpErrorResponseModel } from '@/core/errors/requestError';
import { heldOrNew } from '@/core/records/heldOrNew';
import { reactions } from '@/core/store/reactions';
import { resetFields } from '@/core/store/resetFields';
import { lastCustomerForgotten } from '@/core/store/shopper';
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
  /** Kept back by the editors. */
  hiddenContentOfferIds: string[];
  /** Unknown to the content service. */
  failedContentOfferIds: string[];
  /** The last request for content has failed, at least for some of the offers. */
  hasMissedContent: boolean;
  isPendingGetAccountOffers: boolean;
  isPendingGettingOffersContent: boolean;
  isPendingActivateOfferAction: boolean;
  /** Whether offers have been asked for at all. */
  hasFetchedAccountOffers: boolean;
  getAccountOffersError: HttpErrorResponseModel | null;
  /** Of the last offer that could not be switched on or off. */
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

/** What the content service has answered for each offer. */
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
      else shown.set(key, heldOrNew(held, key, content));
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

/** Where a request has failed, what is held of its offers still counts. */
function withHeld(content: OffersContent, held: OffersContent): OffersContent {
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
    clearUserOfferState: (state) =>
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
  },
  extraReducers: reactions((on, builder) => {
    builder.addCase(lastCustomerForgotten, () => initialState);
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
          offers.map((offer) => [offer.key, heldOrNew(held, offer.key, offer)]),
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
        Object.assign(state, isIncomplete && held ? withHeld(content, held) : content);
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

export const { clearUserOfferState, clearOffersError } = slice.actions;
export const offersReducer = slice.reducer;
