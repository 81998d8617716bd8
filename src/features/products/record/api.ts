/*
 * Sends the requests for a product's details and for a notification when it is back in stock.
 * Details are read through the product model, while the form's fields are renamed to what the
 * server expects.
 */
import { AS_SENT, answerOf, mobileApi, modelOf } from '@/api/http/service';
import { API_PATHS } from '@/api/paths';
import { segment } from '@/core/text/segment';
import { ProductModel } from './models';

/** Used if the shopper hasn't chosen a store. */
const DEFAULT_STORE_ID = '098';

export interface InStockNotificationForm {
  firstName: string;
  lastName: string;
  emailAddress: string;
  optIn: boolean;
  productId: string;
  /** The shopper's store. */
  location?: string;
}

export const ProductsApi = {
  getProductDetails: (productId: string) =>
    modelOf(mobileApi.get(API_PATHS.productDetails(productId)), ProductModel, AS_SENT),

  // The product id goes into both the path and the body. Only an undefined location is replaced by
  // the default store; an empty string is sent as it is.
  submitInStockNotificationForm: ({
    firstName,
    lastName,
    emailAddress,
    productId,
    optIn,
    location = DEFAULT_STORE_ID,
  }: InStockNotificationForm) =>
    answerOf(
      mobileApi.post(`${API_PATHS.productNotificationForm}/${segment(productId)}`, {
        firstName,
        lastName,
        email: emailAddress,
        productCode: productId,
        optIn,
        location,
      }),
    ),
};
