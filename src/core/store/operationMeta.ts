/** Metadata that `operation` adds to its pending action. */
export interface StartMeta {
  resource: string;
  isShared: boolean;
  /** In milliseconds since 1970. */
  startedAt: number;
}

/** What `reactions` needs to know about a response besides its data. */
export interface AnswerMeta {
  /** A newer response has already arrived, or another shopper has taken over since the request. */
  stale?: boolean;
  /** The response has no new data, so the stored data stays. */
  unchanged?: boolean;
  /** See `OperationOptions`. */
  isPart?: boolean;
  /** The app has repeated a read by itself (see `refresh`). Only new data counts. */
  inBackground?: boolean;
  /** `inDoubt` has ended the pending state already. */
  wasInDoubt?: boolean;
}

/**
 * The outcome of a change isn't known yet (see `tellDoubt` in `operation.ts`). The operation's
 * fulfilled or rejected action still follows, with the same `requestId`.
 */
interface InDoubt {
  type: `${string}/inDoubt`;
  /** Tells the shopper. */
  payload: string;
  meta: AnswerMeta & { arg: unknown; requestId: string };
}

export const isInDoubt = (action: { type: string }): action is InDoubt =>
  action.type.endsWith('/inDoubt');
