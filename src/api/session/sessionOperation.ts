import type { ServiceResult } from '@/core/errors/requestError';
import {
  type Operation,
  type OperationOptions,
  type OperationTools,
  operation,
} from '@/core/store/operation';
import { EventBus } from '@/platform/eventBus';
import { AuthService } from './AuthService';

/** What the shopper asks for, or what only keeps the phone in a session. */
type Kind = 'asked' | 'upkeep';

const last: Record<Kind, Promise<unknown>> = {
  asked: Promise.resolve(),
  upkeep: Promise.resolve(),
};

function inTurn<Result>(kind: Kind, change: () => Promise<Result>): Promise<Result> {
  const before = kind === 'asked' ? last.asked : sessionIsSettled();
  const result = before.then(change);
  last[kind] = result.catch(() => {});
  return result;
}

/** Ends when nothing that the shopper has asked for is under way. */
export const shopperIsServed = (): Promise<unknown> => last.asked;

/** Ends when the phone's session is what it will be for now. */
export const sessionIsSettled = (): Promise<unknown> => Promise.all([last.asked, last.upkeep]);

/** The result of upkeep that another change has made needless. */
export const UNCHANGED: ServiceResult<never> = { status: 304 };

/**
 * An operation that puts another session in place. What the shopper asks for goes first: it doesn't
 * wait for upkeep, whose answer then counts no more. Upkeep waits for every change before it.
 * An end without any session is announced as "auth:missing", with the status of the last answer.
 */
export const sessionOperation = <Result, Arg = void>(
  type: string,
  kind: Kind,
  change: (arg: Arg, tools: OperationTools) => Promise<ServiceResult<Result>>,
  options: Pick<OperationOptions<Arg>, 'condition'> = {},
): Operation<Result, Arg> =>
  operation<Result, Arg>(
    type,
    async (arg, tools) => {
      const result = await inTurn(kind, () => change(arg, tools));
      if (!AuthService.isAuthenticated) EventBus.emit('auth:missing', result.error?.status);
      return result;
    },
    { ...options, shared: true },
  );
