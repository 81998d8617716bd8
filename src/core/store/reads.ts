import { createSlice, isAsyncThunkAction } from '@reduxjs/toolkit';
import { own } from '@/core/records/own';
import type { AnswerMeta, StartMeta } from './operationMeta';
import { onShopperForgotten } from './shopper';
import type { RootState } from './state';

/** The outcome of the requests for one place (see `OperationOptions`). */
interface Place {
  /** The ids of the requests in flight. */
  running: string[];
  isAnswered: boolean;
  /** The types of the operations that have failed since the last successful response. */
  failed: string[];
  /** The data is the same for every shopper. */
  isShared: boolean;
}

interface ReadsState {
  places: Record<string, Place>;
}

declare module '@/core/store/state' {
  interface RootState {
    reads: ReadsState;
  }
}

/** Tracks the outcome of every operation, so that slices don't have to. */
const reads = createSlice({
  name: 'reads',
  initialState: { places: {} } as ReadsState,
  reducers: {},
  extraReducers: (builder) => {
    onShopperForgotten(builder, {
      customer: ({ places }) => ({
        places: Object.fromEntries(Object.entries(places).filter(([, { isShared }]) => isShared)),
      }),
    });
    builder.addMatcher(isAsyncThunkAction, ({ places }, { type, meta }) => {
      const { requestId, requestStatus } = meta;
      if (requestStatus === 'pending') {
        const { place, isShared = false } = meta as Partial<StartMeta>;
        if (!place) return;
        places[place] ??= { running: [], isAnswered: false, failed: [], isShared };
        places[place].running.push(requestId);
        return;
      }
      const place = Object.values(places).find(({ running }) => running.includes(requestId));
      if (!place) return;
      place.running = place.running.filter((id) => id !== requestId);
      const { stale, unchanged } = meta as AnswerMeta;
      if (stale) return;
      if (requestStatus === 'fulfilled' && !unchanged) place.isAnswered = true;
      // Without earlier data, an "unchanged" response counts as a failure.
      if (requestStatus === 'fulfilled' && place.isAnswered) place.failed = [];
      else place.failed = [...new Set([...place.failed, type.replace(/\/\w+$/, '')])];
    });
  },
});

export const readsReducer = reads.reducer;

interface Reading<Arg> {
  typePrefix: string;
  placeOf: (arg: Arg) => string;
}

export interface ReadStatus {
  /** The store has data, even if a newer read has failed. */
  wasAnswered: boolean;
  /** False before the first response and after a failure. Don't show "none" or "empty" then. */
  isKnown: boolean;
  isPending: boolean;
  hasFailed: boolean;
}

export function selectReadStatus<Arg>(
  { reads: { places } }: RootState,
  { typePrefix, placeOf }: Reading<Arg>,
  arg: Arg,
): ReadStatus {
  const place = own(places, placeOf(arg));
  const wasAnswered = place?.isAnswered ?? false;
  const hasFailed = place?.failed.includes(typePrefix) ?? false;
  return {
    wasAnswered,
    isKnown: wasAnswered && !hasFailed,
    isPending: place !== undefined && place.running.length > 0,
    hasFailed,
  };
}
