import type { ServiceResult } from '@/core/errors/requestError';
import {
  type Operation,
  type OperationOptions,
  type OperationTools,
  operation,
} from '@/core/store/operation';
import { EventBus } from '@/platform/eventBus';
import { AuthService } from './AuthService';

/**
 * 'requested' is a change that the shopper asked for, such as a sign-in. 'upkeep' renews the session
 * or opens a guest session.
 */
type Kind = 'requested' | 'upkeep';

const last: Record<Kind, Promise<unknown>> = {
  requested: Promise.resolve(),
  upkeep: Promise.resolve(),
};

function inTurn<Result>(kind: Kind, change: () => Promise<Result>): Promise<Result> {
  const before = kind === 'requested' ? last.requested : Promise.all(Object.values(last));
  const result = before.then(change);
  last[kind] = result.catch(() => {});
  return result;
}

/** Resolves when no change that the shopper requested is in flight. */
export const requestedChangesAreSettled = (): Promise<unknown> => last.requested;

/** The result of upkeep that became unnecessary because of another change. */
export const UNCHANGED: ServiceResult<never> = { status: 304 };

/**
 * Creates an operation that changes the session. A change that the shopper asked for doesn't wait
 * for upkeep, and the result of that upkeep is then ignored. Upkeep waits for all earlier changes.
 * If there is no session afterwards, "auth:missing" is emitted with the status of the last
 * response.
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
