import { type AsyncThunk, createAsyncThunk } from '@reduxjs/toolkit';
import type { HttpErrorResponseModel, ServiceResult } from '@/core/errors/requestError';
import { logNonFatal } from '@/core/reports/crashLogger';
import { StringUtility } from '@/core/text/StringUtility';
import { nextMoment } from './moment';
import type { StartMeta } from './reads';
import { watchShopper } from './session';
import type { AppDispatch, RootState, StoreServices } from './state';

interface OperationConfig {
  state: RootState;
  dispatch: AppDispatch;
  extra: StoreServices;
  rejectValue: HttpErrorResponseModel;
  fulfilledMeta: AnswerMeta;
  rejectedMeta: AnswerMeta;
  pendingMeta: StartMeta;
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
  /** Whether the shopper for whom the operation was started is gone. */
  hasLeft: () => boolean;
}

export interface OperationOptions<Arg> {
  /** Data that is the same for every shopper; an answer from before a sign-in still counts. */
  shared?: boolean;
  /**
   * What the answer is kept in, for the whole app: of all answers for one place, whichever operation
   * asked, none replaces a newer one. By default calls with the same argument compete.
   */
  place?: string | ((arg: Arg) => string);
  /** For a second tap: no call starts while another with the same argument runs. */
  once?: boolean;
  /** Whether to start at all; a call that doesn't start leaves no trace in the state. */
  condition?: (arg: Arg, store: Pick<OperationTools, 'getState'>) => boolean;
}

export type Operation<Result, Arg = void> = AsyncThunk<Result, Arg, OperationConfig> & {
  /** Names what the answer is kept in, as `OperationOptions` has it. */
  placeOf: (arg: Arg) => string;
};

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

const newestAnswers = new Map<string, number>();

/** Whether a newer answer for the same place has come already; notes news that is not late. */
function isLate(key: string, asOf: number, isNews: boolean): boolean {
  if ((newestAnswers.get(key) ?? 0) > asOf) return true;
  if (isNews) newestAnswers.set(key, asOf);
  return false;
}

/**
 * An asynchronous operation of the store. `run` gives a service result: its `data` fulfils the
 * operation, its `error` rejects it. Slices follow it through `reactions`.
 */
export function operation<Result, Arg = void>(
  type: string,
  run: (arg: Arg, tools: OperationTools) => Promise<ServiceResult<Result>>,
  { shared = false, place, once = false, condition }: OperationOptions<Arg> = {},
): Operation<Result, Arg> {
  const nameOf =
    typeof place === 'string'
      ? () => place
      : (place ?? ((arg: Arg) => `${type} ${placeOfArgument(arg)}`));
  // Arguments hold passwords and card numbers: only a hash of them is kept.
  const placeOf = (arg: Arg) => String(StringUtility.hashCode(nameOf(arg)));
  const running = new Set<string>();
  const thunk = createAsyncThunk<Result, Arg, OperationConfig>(
    type,
    async (arg, thunk) => {
      const key = placeOf(arg);
      running.add(key);
      const start = nextMoment();
      const hasLeft = watchShopper();
      const { dispatch, getState, extra: services } = thunk;
      let result: ServiceResult<Result>;
      try {
        result = await run(arg, { dispatch, getState, services, hasLeft });
      } catch (fault) {
        logNonFatal(fault, type);
        throw fault;
      } finally {
        running.delete(key);
      }
      const { data, error, asOf = start } = result;
      const unchanged = isEmptyAnswer(result);
      const stale = (!shared && hasLeft()) || isLate(key, asOf, !error && !unchanged);
      if (error) return thunk.rejectWithValue(error, { stale });
      return thunk.fulfillWithValue(data as Result, { stale, unchanged });
    },
    {
      condition: (arg, store) =>
        !(once && running.has(placeOf(arg))) && (condition?.(arg, store) ?? true),
      getPendingMeta: ({ arg }) => ({ place: placeOf(arg), isShared: shared }),
    },
  );
  return Object.assign(thunk, { placeOf }) as Operation<Result, Arg>;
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
