import { createSlice, isAsyncThunkAction } from '@reduxjs/toolkit';
import { own } from '@/core/records/own';
import { type AnswerMeta, isInDoubt, type StartMeta } from './operationMeta';
import { onShopperForgotten } from './shopper';
import type { RootState } from './state';

interface Running {
  id: string;
  inBackground: boolean;
  /** A change whose outcome isn't known yet. */
  isInDoubt?: boolean;
  /** Newer data has arrived since the change was in doubt. */
  hasNewerData?: boolean;
}

/** The outcome of the requests for one resource (see `OperationOptions`). */
interface Resource {
  /** The requests in flight. */
  running: Running[];
  isAnswered: boolean;
  /** The types of the operations that have failed since the last successful response. */
  failed: string[];
  /** The data is the same for every shopper. */
  isShared: boolean;
  /**
   * When the last request was started, in milliseconds since 1970. Undefined if it was a refresh
   * that has failed, because the data is then outdated.
   */
  startedAt?: number;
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
    builder.addMatcher(isInDoubt, ({ resources }, { meta }) => {
      const all = Object.values(resources).flatMap(({ running }) => running);
      const change = all.find(({ id }) => id === meta.requestId);
      if (change) change.isInDoubt = true;
    });
    builder.addMatcher(isAsyncThunkAction, ({ resources }, { type, meta }) => {
      const { requestId: id, requestStatus } = meta;
      const { inBackground = false, stale, unchanged, isPart } = meta as AnswerMeta;
      if (requestStatus === 'pending') {
        const { resource: key, isShared = false, startedAt } = meta as Partial<StartMeta>;
        if (!key) return;
        resources[key] ??= { running: [], isAnswered: false, failed: [], isShared };
        resources[key].running.push({ id, inBackground });
        resources[key].startedAt = startedAt;
        return;
      }
      const isOwn = (request: { id: string }) => request.id === id;
      const resource = Object.values(resources).find(({ running }) => running.some(isOwn));
      if (!resource) return;
      resource.running = resource.running.filter((request) => !isOwn(request));
      if (stale) return;
      if (inBackground && requestStatus === 'rejected') {
        resource.startedAt = undefined;
        return;
      }
      const isWhole = requestStatus === 'fulfilled' && !unchanged && !isPart;
      if (isWhole) {
        resource.isAnswered = true;
        // It shows what the server has now, whatever becomes of a change in doubt.
        for (const request of resource.running) {
          if (request.isInDoubt) request.hasNewerData = true;
        }
      }
      const name = type.replace(/\/\w+$/, '');
      const others = resource.failed.filter((failed) => failed !== name);
      // Without earlier data, an "unchanged" response counts as a failure.
      const hasFailed = requestStatus === 'rejected' || (unchanged && !resource.isAnswered);
      if (hasFailed) resource.failed = [...others, name];
      else resource.failed = isWhole ? [] : others;
    });
  },
});

export const readsReducer = reads.reducer;

/** Whether a page may be waiting for the response. */
const isAwaited = ({ inBackground, isInDoubt }: Running) => !inBackground && !isInDoubt;

/** Whether all operations in flight run in the background (see `refresh`), so no page is waiting. */
export function selectOnlyRefreshes({ reads }: RootState): boolean {
  const running = Object.values(reads.resources).flatMap((resource) => resource.running);
  return running.length > 0 && !running.some(isAwaited);
}

const unresolved = (resource?: Resource) =>
  resource?.running.filter(({ hasNewerData }) => !hasNewerData) ?? [];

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
  /**
   * False before the first response, after a failure, and while a change is in doubt, until newer
   * data arrives. Don't show "none" or "empty" then.
   */
  isKnown: boolean;
  /** Doesn't include requests in the background. */
  isPending: boolean;
  hasFailed: boolean;
  /** The app doesn't know yet what became of a change to the data. */
  isInDoubt: boolean;
  /** A change may still be made, even if newer data has arrived since it was in doubt. */
  mayChange: boolean;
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
  const running = unresolved(resource);
  const isInDoubt = running.some((request) => request.isInDoubt);
  return {
    wasAnswered,
    isKnown: wasAnswered && !hasFailed && !isInDoubt,
    isPending: running.some(isAwaited),
    hasFailed,
    isInDoubt,
    mayChange: resource?.running.some((request) => request.isInDoubt) ?? false,
    isSettled: wasAnswered || hasFailed,
  };
}

/** Whether a request for the same data is in flight. */
export const selectIsRunning = <Arg>(
  { reads: { resources } }: RootState,
  { resourceOf }: Reading<Arg>,
  arg: Arg,
): boolean => unresolved(own(resources, resourceOf(arg))).length > 0;

/** Whether data that was requested at `startedAt` is older than `since`. */
export const isOlder = (startedAt = Number.NEGATIVE_INFINITY, since: number): boolean =>
  // The phone's clock may have been set back.
  startedAt < since || startedAt > Date.now();

/**
 * Whether a read was last started before `since`, in milliseconds since 1970, and isn't in flight.
 * False if the data was never requested.
 */
export function selectIsOutdated<Arg>(
  { reads: { resources } }: RootState,
  { resourceOf }: Reading<Arg>,
  arg: Arg,
  since: number,
): boolean {
  const resource = own(resources, resourceOf(arg));
  if (!resource || unresolved(resource).length > 0) return false;
  return isOlder(resource.startedAt, since);
}
