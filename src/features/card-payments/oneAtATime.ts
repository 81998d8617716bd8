import type { OperationTools } from '@/core/store/operation';
import type { RootState } from '@/core/store/state';

export type PendingMark = Extract<keyof RootState['bankPayments'], `isPending${string}`>;

/** A second tap changes nothing while the first is being carried out. */
export const oneAtATime = (mark: PendingMark) => ({
  condition: (_: unknown, { getState }: Pick<OperationTools, 'getState'>) =>
    !getState().bankPayments[mark],
});
