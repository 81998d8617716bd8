import type { ServiceResult } from '@/core/errors/requestError';
import type { OperationTools } from '@/core/store/operation';
import { setTurnToInteraction, type TurnToAction } from './slice';

/** Whatever comes of the call, the shopper has done it and need not do it again. */
export async function counted(
  call: Promise<ServiceResult>,
  id: number,
  action: TurnToAction,
  { dispatch, hasLeft }: OperationTools,
): Promise<ServiceResult> {
  const result = await call;
  if (!hasLeft()) dispatch(setTurnToInteraction({ id, action }));
  return result;
}
