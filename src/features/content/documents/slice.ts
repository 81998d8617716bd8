/*
 * Stores loaded content and the state of its requests. Pages are split into lists of ids and one
 * shared record of modules, while single documents are kept whole under their key. Pages and
 * documents also share the lists of pending and failed keys, so a key should belong to one kind.
 */
import { createSlice } from '@reduxjs/toolkit';
import { without } from '@/core/records/ids';
import { own } from '@/core/records/own';
import { reactions } from '@/core/store/reactions';
import type { BaseModuleModel } from './base';
import type { ContentDocument, PlpFilterModel } from './models';
import { getContent, getContentPage, getPlpFilterContent } from './operations';
import { entriesOf } from './pageEntries';

interface AmpState {
  /** Documents that were loaded separately, by key. */
  content: Record<string, ContentDocument>;
  contentLastFetched: Record<string, string>;
  /** The ids of each page's modules, in order. */
  deliveryIds: Record<string, string[]>;
  /** The modules of all pages, by delivery id. */
  slotContent: Record<string, BaseModuleModel>;
  /** The keys that are loading. */
  isPending: string[];
  /** The keys whose last request failed or returned no page. */
  hasFailed: string[];
  plpFilterContent: PlpFilterModel | null;
}

const initialState: AmpState = {
  content: {},
  contentLastFetched: {},
  deliveryIds: {},
  slotContent: {},
  isPending: [],
  hasFailed: [],
  plpFilterContent: null,
};

/**
 * Adds `amp` to the type of the root state, which lets the selectors read it. This affects types
 * only; the reducer must still be registered under that name.
 */
declare module '@/core/store/state' {
  interface RootState {
    amp: AmpState;
  }
}

/**
 * Removes the key before adding it, so that it is listed once even if two requests overlap.
 */
const withKey = (keys: string[], key: string) => [...without(keys, key), key];

const slice = createSlice({
  name: 'amp',
  initialState,
  reducers: { clearContent: () => initialState },
  extraReducers: reactions((on) => {
    for (const load of [getContentPage, getContent]) {
      on(load)
        .pending((state, { payload: key }) => {
          state.isPending = withKey(state.isPending, key);
          state.hasFailed = without(state.hasFailed, key);
        })
        .rejected((state, _, { payload: key }) => {
          state.hasFailed = withKey(state.hasFailed, key);
        })
        .settled((state, { payload: key }) => {
          state.isPending = without(state.isPending, key);
        });
    }
    on(getContentPage)
      .fulfilled((state, { content }, { payload: key }) => {
        // Without a page, the ids and modules from an earlier load stay in place.
        if (!content) return;
        const { deliveryIds, modules } = entriesOf(key, content);
        state.deliveryIds[key] = deliveryIds;
        // Merges into the modules of other pages. A module with the same id is replaced, and ones
        // that a page no longer lists stay without being shown.
        Object.assign(state.slotContent, modules);
      })
      .settled((state, { payload: key }) => {
        // Catches a successful response without a page: if nothing was ever stored for the key, it
        // counts as failed, so the screen can offer a retry.
        if (!own(state.deliveryIds, key)) state.hasFailed = withKey(state.hasFailed, key);
      });
    on(getContent).fulfilled((state, { content }, { payload: key }) => {
      if (content) state.content[key] = content;
      // Set even if the response has no document, so that mounting again doesn't repeat the
      // request. A failed request sets no time and can be retried at the next mount.
      state.contentLastFetched[key] = new Date().toISOString();
    });
    on(getPlpFilterContent)
      .fulfilled((state, { content }) => {
        state.plpFilterContent = content;
      })
      .rejected((state) => {
        state.plpFilterContent = null;
      });
  }),
});

export const { clearContent } = slice.actions;
export const ampReducer = slice.reducer;
