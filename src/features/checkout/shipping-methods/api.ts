/*
 * Requests the shipping methods for the cart whose id withCart supplies, escaping that id as a
 * path segment and reading the response as a ShippingMethodModel.
 */
import { mobileApi, modelOf } from '@/api/http/service';
import { API_PATHS } from '@/api/paths';
import { segment } from '@/core/text/segment';
import { withCart } from '@/features/cart/ownCart';
import { ShippingMethodModel } from './models';

export const ShippingMethodsApi = {
  /** The shipping methods for the session's cart. */
  getShippingMethods: () =>
    withCart((id) =>
      modelOf(
        mobileApi.get(`${API_PATHS.cart}/${segment(id)}/shipping-methods`),
        ShippingMethodModel,
      ),
    ),
};
