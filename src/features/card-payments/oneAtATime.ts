import type { OperationTools } from '@/core/store/operation';
import type { RootState } from '@/core/store/state';

type Mark = Extract<keyof RootState['bankPayments'], `isPending${string}`>;

/** A second tap changes nothing while the first is being carried out. */
export const oneAtATime = (mark: Mark) => ({
  condition: (_: unknown, { getState }: Pick<OperationTools, 'getState'>) =>
    !getState().bankPayments[mark],
});
