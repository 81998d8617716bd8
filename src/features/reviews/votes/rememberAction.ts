import type { ServiceResult } from '@/core/errors/requestError';
import type { OperationTools } from '@/core/store/operation';
import { setTurnToInteraction, type TurnToAction } from './slice';

/** Remembers a vote or report even if the request fails, so that the shopper can't repeat it. */
export async function rememberAction(
  call: Promise<ServiceResult>,
  id: number,
  action: TurnToAction,
  { dispatch, hasLeft }: OperationTools,
): Promise<ServiceResult> {
  const result = await call;
  if (!hasLeft()) dispatch(setTurnToInteraction({ id, action }));
  return result;
}
