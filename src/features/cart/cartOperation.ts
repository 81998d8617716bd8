import type { UnknownAction } from '@reduxjs/toolkit';
import type { ServiceResult } from '@/core/errors/requestError';
import { logNonFatal } from '@/core/reports/crashLogger';
import { type OperationTools, operation } from '@/core/store/operation';
import type { AnswerMeta } from '@/core/store/operationMeta';
import type { CartModel } from './models';

/**
 * Operations that return the cart share one resource, so that an older response never replaces a
 * newer one.
 */
export const UPDATES_CART = { resource: 'cart' };

/** The types of all operations made with `cartOperation`. */
const cartOperations = new Set<string>();

/** An operation that returns the cart. The cart's slice reacts to all of them. */
export function cartOperation<Arg = void>(
  type: string,
  run: (arg: Arg, tools: OperationTools) => Promise<ServiceResult<CartModel>>,
) {
  cartOperations.add(type);
  return operation<CartModel, Arg>(
    type,
    async (arg, tools) => {
      const result = await run(arg, tools);
      if (result.error) logNonFatal(result.error, `cartAction|${type}`);
      return result;
    },
    UPDATES_CART,
  );
}

export interface CartOperationAction extends UnknownAction {
  payload?: unknown;
  meta: AnswerMeta;
}

/** Whether an action such as "getCart/pending" reports on an operation that returns the cart. */
export const isCartOperation = (action: UnknownAction): action is CartOperationAction =>
  cartOperations.has(action.type.split('/')[0] ?? '');
