import type { ServiceResult } from '@/core/errors/requestError';
import { type Operation, type OperationTools, operation } from '@/core/store/operation';

let lastChange: Promise<unknown> = Promise.resolve();

function inTurn<Result>(change: () => Promise<Result>): Promise<Result> {
  const result = lastChange.then(change);
  lastChange = result.catch(() => {});
  return result;
}

/** The result of a change that another one has made needless while it waited for its turn. */
export const UNCHANGED: ServiceResult<never> = { status: 304 };

/**
 * An operation that puts another session in place. Such changes run one after the other: otherwise
 * a refresh that is answered after a sign-in would bring the former session back.
 */
export const sessionOperation = <Result, Arg = void>(
  type: string,
  change: (arg: Arg, tools: OperationTools) => Promise<ServiceResult<Result>>,
): Operation<Result, Arg> =>
  operation<Result, Arg>(type, (arg, tools) => inTurn(() => change(arg, tools)), { shared: true });
