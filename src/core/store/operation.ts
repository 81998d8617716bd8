import { type AsyncThunk, createAsyncThunk } from '@reduxjs/toolkit';
import type { HttpErrorResponseModel, ServiceResult } from '@/core/errors/requestError';
import { logNonFatal } from '@/core/reports/crashLogger';
import { StringUtility } from '@/core/text/StringUtility';
import { currentSession } from './session';
import type { AppDispatch, RootState, StoreServices } from './state';

export interface OperationConfig {
  state: RootState;
  dispatch: AppDispatch;
  extra: StoreServices;
  rejectValue: HttpErrorResponseModel;
  fulfilledMeta: AnswerMeta;
  rejectedMeta: AnswerMeta;
}

/** What `reactions` needs to know of an answer beside its data. */
export interface AnswerMeta {
  /** A newer answer is in place, or the answer was asked for under another session. */
  stale?: boolean;
  /** The server had nothing new to say: what is held stays. */
  unchanged?: boolean;
}

export interface OperationTools {
  dispatch: AppDispatch;
  getState: () => RootState;
  services: StoreServices;
}

export interface OperationOptions<Arg> {
  /** Data that is the same for every shopper; an answer from before a sign-in still counts. */
  shared?: boolean;
  /**
   * Which calls compete for the same place in the state, so that only the newest answer counts.
   * By default those with the same argument.
   */
  place?: (arg: Arg) => string;
  /** Whether to start at all; a call that doesn't start leaves no trace in the state. */
  condition?: (arg: Arg, store: Pick<OperationTools, 'getState'>) => boolean;
}

export type Operation<Result, Arg = void> = AsyncThunk<Result, Arg, OperationConfig>;

const NOT_CHANGED = [204, 304];

const isEmptyAnswer = ({ data, status }: ServiceResult) =>
  status !== undefined &&
  (NOT_CHANGED.includes(status) || data === undefined || data === null || data === '');

const isPrimitive = (value: unknown) => typeof value !== 'object' && typeof value !== 'function';

function placeOfArgument(arg: unknown): string {
  const subject = (arg as { payload?: unknown } | undefined)?.payload ?? arg;
  if (typeof subject !== 'object' || subject === null) return String(subject ?? '');
  return Object.entries(subject)
    .filter(([, value]) => isPrimitive(value))
    .join('&');
}

let callsMade = 0;
const newestAnswered = new Map<number, number>();

/** Whether a newer call for the same place has succeeded already; notes a success that is not late. */
function isLate(place: string, call: number, hasFailed: boolean): boolean {
  // Arguments hold passwords and card numbers: only a hash of them is kept.
  const key = StringUtility.hashCode(place);
  if ((newestAnswered.get(key) ?? 0) > call) return true;
  if (!hasFailed) newestAnswered.set(key, call);
  return false;
}

/**
 * An asynchronous operation of the store. `run` gives a service result: its `data` fulfils the
 * operation, its `error` rejects it. Slices follow it through `reactions`.
 */
export function operation<Result, Arg = void>(
  type: string,
  run: (arg: Arg, tools: OperationTools) => Promise<ServiceResult<Result>>,
  { shared = false, place = placeOfArgument, condition }: OperationOptions<Arg> = {},
): Operation<Result, Arg> {
  return createAsyncThunk<Result, Arg, OperationConfig>(
    type,
    async (arg, thunk) => {
      callsMade += 1;
      const call = callsMade;
      const session = currentSession();
      const { dispatch, getState, extra: services } = thunk;
      let result: ServiceResult<Result>;
      try {
        result = await run(arg, { dispatch, getState, services });
      } catch (fault) {
        logNonFatal(fault, type);
        throw fault;
      }
      const stale =
        (!shared && session !== currentSession()) ||
        isLate(`${type} ${place(arg)}`, call, result.error !== undefined);
      if (result.error) return thunk.rejectWithValue(result.error, { stale });
      return thunk.fulfillWithValue(result.data as Result, {
        stale,
        unchanged: isEmptyAnswer(result),
      });
    },
    { condition },
  ) as Operation<Result, Arg>;
}

/** Runs a caller's callback; what it throws is logged and changes nothing else. */
export function notify<Args extends unknown[]>(
  callback: ((...args: Args) => void) | undefined,
  ...args: Args
): void {
  try {
    callback?.(...args);
  } catch (fault) {
    logNonFatal(fault, 'callback');
  }
}

/** The usual argument of an operation that a screen starts and wants to hear of. */
export interface Request<Payload, Success extends unknown[] = [], Failure extends unknown[] = []> {
  payload: Payload;
  onSuccess?: (...args: Success) => void;
  onError?: (...args: Failure) => void;
}
