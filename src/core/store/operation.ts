import { type AsyncThunk, createAsyncThunk } from '@reduxjs/toolkit';
import { NO_MESSAGE } from '@/core/errors/reason';
import { HttpErrorResponseModel, type ServiceResult } from '@/core/errors/requestError';
import { logNonFatal } from '@/core/reports/crashLogger';
import { StringUtility } from '@/core/text/StringUtility';
import { nextMoment } from './moment';
import type { AnswerMeta, StartMeta } from './operationMeta';
import { selectHasData } from './reads';
import { watchShopper } from './shopperChange';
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

export interface OperationTools {
  dispatch: AppDispatch;
  getState: () => RootState;
  services: StoreServices;
  /** Whether another shopper has taken over since the operation started. */
  hasLeft: () => boolean;
  /**
   * Tells the shopper that the outcome isn't known yet. The message is empty if the page does so
   * itself. From then on the operation doesn't count as pending and can be started again, although
   * it goes on.
   */
  tellDoubt: (message: string) => void;
  /**
   * Ends the operation without an outcome, because another call reports it. Its promise never settles,
   * so that no callback runs.
   */
  handOver: () => Promise<never>;
}

export interface OperationOptions<Arg> {
  /** The data is the same for every shopper, so a response is still valid after a sign-in. */
  shared?: boolean;
  /**
   * Names the data that the response updates, such as "cart". An older response never replaces a
   * newer one for the same resource, so use the same name in all operations that update the same
   * data. By default, each operation has its own resource for each argument.
   */
  resource?: string | ((arg: Arg) => string);
  /**
   * The store only gets a part of the resource from the response, such as one of the saved addresses.
   * It doesn't make the others count as loaded.
   */
  isPart?: boolean;
  /**
   * Ignores a call while another call of this operation for the same resource is in flight, as after
   * a double tap.
   */
  once?: boolean;
  /** Whether to start the call. A call that doesn't start dispatches no actions. */
  condition?: (arg: Arg, store: Pick<OperationTools, 'getState'>) => boolean;
}

export type Operation<Result, Arg = void, Type extends string = string> = AsyncThunk<
  Result,
  Arg,
  OperationConfig
> & {
  typePrefix: Type;
  /** The resource of a call with this argument, as a hash. */
  resourceOf: (arg: Arg) => string;
};

const NOT_CHANGED = [204, 304];

const isEmptyAnswer = ({ data, status }: ServiceResult) =>
  status !== undefined &&
  (NOT_CHANGED.includes(status) || data === undefined || data === null || data === '');

/**
 * Without earlier data, "unchanged" is an error. Otherwise, lists that have never loaded would look
 * empty.
 */
const missingData = (
  { isUnchanged, data, status }: ServiceResult,
  state: RootState,
  key: string,
) =>
  isUnchanged && !data && !selectHasData(state, key)
    ? HttpErrorResponseModel({ message: NO_MESSAGE, status })
    : undefined;

const isPrimitive = (value: unknown) => typeof value !== 'object' && typeof value !== 'function';

/** Identifies an argument by its primitive values. Of a `Request`, only the payload counts. */
function keyOfArgument(arg: unknown): string {
  const subject = (arg as { payload?: unknown } | undefined)?.payload ?? arg;
  if (typeof subject !== 'object' || subject === null) return String(subject ?? '');
  return Object.entries(subject)
    .filter(([, value]) => isPrimitive(value))
    .join('&');
}

/** Called when a request is in doubt or was handed over, by its id. See `untilSettled`. */
const awaited = new Map<string, () => void>();

/** How recent the stored data of each resource is, as a number from `nextMoment`. */
const updatedAt = new Map<string, number>();

/**
 * Creates an async thunk. `run` returns a service result: its `data` fulfills the thunk, and its
 * `error` rejects it. Slices handle both with `reactions`.
 */
export function operation<Result, Arg = void, Type extends string = string>(
  type: Type,
  run: (arg: Arg, tools: OperationTools) => Promise<ServiceResult<Result>>,
  { shared = false, resource, isPart, once = false, condition }: OperationOptions<Arg> = {},
): Operation<Result, Arg, Type> {
  const nameOf =
    typeof resource === 'string'
      ? () => resource
      : (resource ?? ((arg: Arg) => `${type} ${keyOfArgument(arg)}`));
  // Arguments can contain passwords and card numbers, so only their hash is stored.
  const resourceOf = (arg: Arg) => String(StringUtility.hashCode(nameOf(arg)));
  const running = new Set<string>();
  const thunk = createAsyncThunk<Result, Arg, OperationConfig>(
    type,
    async (arg, thunkApi) => {
      const key = resourceOf(arg);
      running.add(key);
      const start = nextMoment();
      const hasLeft = watchShopper();
      const { dispatch, getState, extra: services, requestId } = thunkApi;
      let hasEnded = false;
      let wasInDoubt = false;
      function tellDoubt(message: string) {
        const meta = { arg, requestId, wasInDoubt };
        dispatch({ type: `${type}/inDoubt`, payload: message, meta });
        if (!wasInDoubt) running.delete(key);
        wasInDoubt = true;
        awaited.get(requestId)?.();
      }
      function handOver() {
        if (!hasEnded) {
          hasEnded = true;
          if (!wasInDoubt) running.delete(key);
          dispatch(thunk.rejected(null, requestId, arg, undefined, { stale: true, wasInDoubt }));
          awaited.get(requestId)?.();
        }
        return new Promise<never>(() => {});
      }
      let result: ServiceResult<Result>;
      try {
        result = await run(arg, { dispatch, getState, services, hasLeft, tellDoubt, handOver });
      } catch (fault) {
        logNonFatal(fault, type);
        throw fault;
      } finally {
        hasEnded = true;
        if (!wasInDoubt) running.delete(key);
      }
      const { data, asOf = start } = result;
      const error = result.error ?? missingData(result, getState(), key);
      const unchanged = isEmptyAnswer(result);
      const stale = (!shared && hasLeft()) || asOf < (updatedAt.get(key) ?? 0);
      if (!stale && !error && !unchanged) updatedAt.set(key, asOf);
      if (error) return thunkApi.rejectWithValue(error, { stale, wasInDoubt });
      return thunkApi.fulfillWithValue(data as Result, { stale, unchanged, isPart, wasInDoubt });
    },
    {
      condition: (arg, store) =>
        !(once && running.has(resourceOf(arg))) && (condition?.(arg, store) ?? true),
      getPendingMeta: ({ arg }) => ({
        resource: resourceOf(arg),
        isShared: shared,
        startedAt: Date.now(),
      }),
    },
  );
  return Object.assign(thunk, { resourceOf }) as Operation<Result, Arg, Type>;
}

/**
 * Resolves as soon as the call no longer counts as pending, with its fulfilled or rejected action. The
 * action is missing if the outcome is in doubt, or if another call reports it. Use it where something
 * waits for the call, such as a button or another operation.
 */
export function untilSettled<Action>(
  call: Promise<Action> & { requestId: string },
): Promise<Action | undefined> {
  const { requestId } = call;
  const doubt = new Promise<undefined>((resolve) => {
    awaited.set(requestId, () => resolve(undefined));
  });
  return Promise.race([call, doubt]).finally(() => awaited.delete(requestId));
}

/**
 * Calls back if the outcome of the call is in doubt, so that the shopper can try again. Returns the
 * call, because a page that waits for the outcome still shows it when it is known.
 */
export function whenInDoubt<Call extends Promise<unknown> & { requestId: string }>(
  call: Call,
  callback: () => void,
): Call {
  untilSettled(call).then((action) => action ?? callback());
  return call;
}

/** Runs a caller's callback. If it throws, the error is only logged. */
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

/** The usual argument of an operation that reports its outcome to the caller. */
export interface Request<Payload, Success extends unknown[] = [], Failure extends unknown[] = []> {
  payload: Payload;
  onSuccess?: (...args: Success) => void;
  onError?: (...args: Failure) => void;
}
