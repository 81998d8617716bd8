import type { HttpErrorResponseModel, ServiceResult } from '@/core/errors/requestError';
import { notify, type OperationTools } from '@/core/store/operation';

interface Ends {
  /** Told of a failure, before the caller is. */
  failed: (error: HttpErrorResponseModel) => void;
  done: () => unknown;
}

/** Waits for the bank and follows up on what came of it, unless the customer has left meanwhile. */
export async function follow<Data>(
  answer: Promise<ServiceResult<Data>>,
  { onError }: { onError?: () => void },
  { hasLeft }: OperationTools,
  { failed, done }: Ends,
): Promise<ServiceResult<Data>> {
  const result = await answer;
  if (hasLeft()) return result;
  if (result.error) {
    failed(result.error);
    notify(onError);
  } else {
    await done();
  }
  return result;
}
