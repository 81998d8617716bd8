import type { OperationTools } from '@/core/store/operation';
import type { RootState } from '@/core/store/state';

export type PendingMark = Extract<keyof RootState['bankPayments'], `isPending${string}`>;

/**
 * Ignores a call while another one with the same pending flag is in progress, as after a double
 * tap.
 */
export const oneAtATime = (mark: PendingMark) => ({
  condition: (_: unknown, { getState }: Pick<OperationTools, 'getState'>) =>
    !getState().bankPayments[mark],
});
