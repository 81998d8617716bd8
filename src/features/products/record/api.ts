import {
  HttpRequestUtility,
  handleErrorResponse,
  JSON_BODY,
  requestAction,
  responseToModels,
} from '@/api/http/request';
import { API_PATHS } from '@/api/paths';
import { EnvironmentConfig } from '@/core/config/environment';
import { segment } from '@/core/text/segment';
import { ProductModel } from './models';

const { ZOVODAREZA_BASEURL } = EnvironmentConfig;

/** Counts for shoppers who have chosen no store. */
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
    requestAction(
      HttpRequestUtility.get(`${ZOVODAREZA_BASEURL}${API_PATHS.productDetails(productId)}`),
      responseToModels(ProductModel, false),
      handleErrorResponse,
    ),

  submitInStockNotificationForm: ({
    firstName,
    lastName,
    emailAddress,
    productId,
    optIn,
    location = DEFAULT_STORE_ID,
  }: InStockNotificationForm) =>
    requestAction(
      HttpRequestUtility.post(
        `${ZOVODAREZA_BASEURL}${API_PATHS.productNotificationForm}/${segment(productId)}`,
        { firstName, lastName, email: emailAddress, productCode: productId, optIn, location },
        JSON_BODY,
      ),
      undefined,
      handleErrorResponse,
    ),
};
