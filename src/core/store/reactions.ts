import type { ActionReducerMapBuilder, Draft } from '@reduxjs/toolkit';
import type { HttpErrorResponseModel } from '@/core/errors/requestError';
import type { AnswerMeta } from './operationMeta';
import type { OperationsByType } from './state';

interface Settled<Arg> {
  type: string;
  meta: AnswerMeta & { arg: Arg };
  payload?: unknown;
}

type Step<State, Value, Arg> = (state: Draft<State>, value: Value, arg: Arg) => void;

/** In the background (see `AnswerMeta`), only `fulfilled` runs. */
interface Reaction<State, Result, Arg> {
  pending(step: (state: Draft<State>, arg: Arg) => void): this;
  /**
   * Runs when new data arrives. Skipped for stale responses (see `AnswerMeta`) and for empty ones.
   */
  fulfilled(step: Step<State, Result, Arg>): this;
  /** Skipped for stale responses. The error is undefined if the operation threw an exception. */
  rejected(step: Step<State, HttpErrorResponseModel | undefined, Arg>): this;
  /**
   * Runs after every call, whatever the outcome, or as soon as the outcome is in doubt. Use it to
   * reset pending flags.
   */
  settled(step: (state: Draft<State>, arg: Arg) => void): this;
}

/**
 * State fields that are updated automatically. `pending` is either a flag, or a list of the types
 * of all operations in flight. `error` is the last error; each new call clears it.
 */
interface Marks<State> {
  pending?: keyof Draft<State>;
  error?: keyof Draft<State>;
}

/** Matches a union of operations too, so that a loop can react to operations of different types. */
interface AnyOperation {
  typePrefix: string;
  fulfilled: (...args: never) => { payload: unknown; meta: { arg: unknown } };
}

type Fulfilled<Followed extends AnyOperation> = ReturnType<Followed['fulfilled']>;

type ReactionTo<State, Followed extends AnyOperation> = Reaction<
  State,
  Fulfilled<Followed>['payload'],
  Fulfilled<Followed>['meta']['arg']
>;

export interface On<State> {
  <Followed extends AnyOperation>(
    operation: Followed,
    marks?: Marks<State>,
  ): ReactionTo<State, Followed>;
  /** For an operation of a higher layer, by its type string. See `OperationsByType`. */
  <Type extends keyof OperationsByType>(
    type: Type,
    marks?: Marks<State>,
  ): ReactionTo<State, OperationsByType[Type]>;
}

type Handler = (state: never, action: Settled<never>) => void;

function mark<State>(state: Draft<State>, field: keyof Draft<State>, type: string, on: boolean) {
  const running = state[field] as unknown;
  if (!Array.isArray(running)) state[field] = on as never;
  else if (on) running.push(type);
  else if (running.includes(type)) running.splice(running.indexOf(type), 1);
}

/** Creates the `on` function of `reactions`. `add` registers a handler for an action type. */
function createOn<State>(add: (type: string, handler: unknown) => void): On<State> {
  const on = (subject: string | { typePrefix: string }, marks: Marks<State> = {}) => {
    const prefix = typeof subject === 'string' ? subject : subject.typePrefix;
    const { pending, error } = marks;
    const reaction: Reaction<State, unknown, unknown> = {
      pending(step) {
        add(`${prefix}/pending`, (state: Draft<State>, { meta }: Settled<unknown>) => {
          if (!meta.inBackground) step(state, meta.arg);
        });
        return reaction;
      },
      fulfilled(step) {
        add(`${prefix}/fulfilled`, (state: Draft<State>, { payload, meta }: Settled<unknown>) => {
          if (!meta.stale && !meta.unchanged) step(state, payload, meta.arg);
        });
        return reaction;
      },
      rejected(step) {
        add(`${prefix}/rejected`, (state: Draft<State>, { payload, meta }: Settled<unknown>) => {
          if (meta.stale || meta.inBackground) return;
          step(state, payload as HttpErrorResponseModel | undefined, meta.arg);
        });
        return reaction;
      },
      settled(step) {
        for (const end of ['fulfilled', 'rejected', 'inDoubt']) {
          add(`${prefix}/${end}`, (state: Draft<State>, { meta }: Settled<unknown>) => {
            if (!meta.inBackground && !meta.wasInDoubt) step(state, meta.arg);
          });
        }
        return reaction;
      },
    };
    if (pending) {
      reaction
        .pending((state) => mark(state, pending, prefix, true))
        .settled((state) => mark(state, pending, prefix, false));
    }
    if (error) {
      const keep = (state: Draft<State>, value: unknown) => {
        state[error] = value as never;
      };
      reaction
        .pending((state) => keep(state, null))
        .rejected((state, failure) => keep(state, failure ?? null));
    }
    return reaction;
  };
  return on as On<State>;
}

/**
 * Creates the `extraReducers` of a slice that handles the outcome of operations. Handle plain
 * actions with the builder:
 *
 *   extraReducers: reactions((on, builder) => {
 *     on(getStores, { pending: 'isPending', error: 'error' })
 *       .fulfilled((state, stores) => { state.list = stores; });
 *     onShopperForgotten(builder, { customer: () => initialState });
 *   })
 */
export const reactions =
  <State>(describe: (on: On<State>, builder: ActionReducerMapBuilder<State>) => void) =>
  (builder: ActionReducerMapBuilder<State>): void => {
    const handlers = new Map<string, Handler[]>();
    const on = createOn<State>((type, handler) =>
      handlers.set(type, [...(handlers.get(type) ?? []), handler as Handler]),
    );
    describe(on, builder);
    for (const [type, steps] of handlers) {
      builder.addCase(type, (state, action) => {
        for (const step of steps) step(state as never, action as never);
      });
    }
  };
