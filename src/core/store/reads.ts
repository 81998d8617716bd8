import { createSlice, isAsyncThunkAction } from '@reduxjs/toolkit';
import { own } from '@/core/records/own';
import type { AnswerMeta, StartMeta } from './operationMeta';
import { onShopperForgotten } from './shopper';
import type { RootState } from './state';

/** The outcome of the requests for one resource (see `OperationOptions`). */
interface Resource {
  /** The ids of the requests in flight. */
  running: string[];
  isAnswered: boolean;
  /** The types of the operations that have failed since the last successful response. */
  failed: string[];
  /** The data is the same for every shopper. */
  isShared: boolean;
}

interface ReadsState {
  resources: Record<string, Resource>;
}

declare module '@/core/store/state' {
  interface RootState {
    reads: ReadsState;
  }
}

/** Tracks the outcome of every operation, so that slices don't have to. */
const reads = createSlice({
  name: 'reads',
  initialState: { resources: {} } as ReadsState,
  reducers: {},
  extraReducers: (builder) => {
    onShopperForgotten(builder, {
      customer: ({ resources }) => ({
        resources: Object.fromEntries(
          Object.entries(resources).filter(([, { isShared }]) => isShared),
        ),
      }),
    });
    builder.addMatcher(isAsyncThunkAction, ({ resources }, { type, meta }) => {
      const { requestId, requestStatus } = meta;
      if (requestStatus === 'pending') {
        const { resource, isShared = false } = meta as Partial<StartMeta>;
        if (!resource) return;
        resources[resource] ??= { running: [], isAnswered: false, failed: [], isShared };
        resources[resource].running.push(requestId);
        return;
      }
      const resource = Object.values(resources).find(({ running }) => running.includes(requestId));
      if (!resource) return;
      resource.running = resource.running.filter((id) => id !== requestId);
      const { stale, unchanged } = meta as AnswerMeta;
      if (stale) return;
      if (requestStatus === 'fulfilled' && !unchanged) resource.isAnswered = true;
      // Without earlier data, an "unchanged" response counts as a failure.
      if (requestStatus === 'fulfilled' && resource.isAnswered) resource.failed = [];
      else resource.failed = [...new Set([...resource.failed, type.replace(/\/\w+$/, '')])];
    });
  },
});

export const readsReducer = reads.reducer;

/** Whether the store has data of this resource. */
export const selectHasData = ({ reads }: RootState, resource: string): boolean =>
  own(reads.resources, resource)?.isAnswered ?? false;

interface Reading<Arg> {
  typePrefix: string;
  resourceOf: (arg: Arg) => string;
}

export interface ReadStatus {
  /** The store has data, even if a newer read has failed. */
  wasAnswered: boolean;
  /** False before the first response and after a failure. Don't show "none" or "empty" then. */
  isKnown: boolean;
  isPending: boolean;
  hasFailed: boolean;
  /** True from the first response or failure on. Until then, keep the place of what may appear. */
  isSettled: boolean;
}

export function selectReadStatus<Arg>(
  { reads: { resources } }: RootState,
  { typePrefix, resourceOf }: Reading<Arg>,
  arg: Arg,
): ReadStatus {
  const resource = own(resources, resourceOf(arg));
  const wasAnswered = resource?.isAnswered ?? false;
  const hasFailed = resource?.failed.includes(typePrefix) ?? false;
  return {
    wasAnswered,
    isKnown: wasAnswered && !hasFailed,
    isPending: resource !== undefined && resource.running.length > 0,
    hasFailed,
    isSettled: wasAnswered || hasFailed,
  };
}
