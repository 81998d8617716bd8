/*
 * Stores loaded content documents by key, and the product list filter on its own. Page loads and
 * single document loads both mark their key as pending, but only `getContent` writes documents
 * here.
 */
import { createSlice } from '@reduxjs/toolkit';
import { reactions } from '@/core/store/reactions';
import type { ContentDocument, PlpFilterModel } from './models';
import { getContent, getContentPage, getPlpFilterContent } from './operations';

interface AmpState {
  /** Documents by their delivery key. */
  content: Record<string, ContentDocument>;
  /**
   * ISO times by delivery key.
   */
  contentLastFetched: Record<string, string>;
  /** The delivery keys that are being loaded. */
  isPending: string[];
  plpFilterContent: PlpFilterModel | null;
}

const initialState: AmpState = {
  content: {},
  contentLastFetched: {},
  isPending: [],
  plpFilterContent: null,
};

declare module '@/core/store/state' {
  interface RootState {
    amp: AmpState;
  }
}

/**
 * Returns a new list and changes nothing if the key is absent.
 */
const without = (keys: string[], key: string) => keys.filter((one) => one !== key);

const slice = createSlice({
  name: 'amp',
  initialState,
  reducers: {},
  extraReducers: reactions((on) => {
    // Both operations take the key as their payload, so one pair of handlers serves them.
    for (const load of [getContentPage.typePrefix, getContent.typePrefix]) {
      on<unknown, { payload: string }>(load)
        .pending((state, { payload: key }) => {
          // Removing the key first keeps it in the list once: loading "a" again turns ["a", "b"]
          // into ["b", "a"].
          state.isPending = [...without(state.isPending, key), key];
        })
        .settled((state, { payload: key }) => {
          state.isPending = without(state.isPending, key);
        });
    }
    on(getContent).fulfilled((state, { content }, { payload: key }) => {
      // An empty answer keeps the earlier document, but the time below is still updated.
      if (content) state.content[key] = content;
      state.contentLastFetched[key] = new Date().toISOString();
    });
    on(getPlpFilterContent)
      .fulfilled((state, { content }) => {
        state.plpFilterContent = content;
      })
      .rejected((state) => {
        // Unlike documents, the old filter is dropped when loading fails.
        state.plpFilterContent = null;
      });
  }),
});

export const ampReducer = slice.reducer;
