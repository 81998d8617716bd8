import type { ServiceResult } from '@/core/errors/requestError';
import { logNonFatal } from '@/core/reports/crashLogger';
import { type OperationTools, operation } from '@/core/store/operation';
import type { CartModel } from './models';

/**
 * Operations that return the cart share one resource, so that an older response never replaces a
 * newer one.
 */
export const UPDATES_CART = { resource: 'cart' };

/** An operation that returns the cart. */
export const cartOperation = <Arg = void, Type extends string = string>(
  type: Type,
  run: (arg: Arg, tools: OperationTools) => Promise<ServiceResult<CartModel>>,
) =>
  operation<CartModel, Arg, Type>(
    type,
    async (arg, tools) => {
      const result = await run(arg, tools);
      if (result.error) logNonFatal(result.error, `cartAction|${type}`);
      return result;
    },
    UPDATES_CART,
  );
