import { submitOnce } from '@/api/http/submitOnce';
import { UIMessages } from '@/core/constants/messages';
import { reasonOf } from '@/core/errors/reason';
import { HttpErrorResponseModel } from '@/core/errors/requestError';
import { own } from '@/core/records/own';
import { notify, operation, type Request } from '@/core/store/operation';
import { getProductQuestions } from '@/features/questions/operations';
import { firstPage } from '@/features/questions/pages';
import { getComments } from '@/features/reviews/comments/operations';
import { HapticFeedback } from '@/platform/haptics';
import { whenIdle } from '@/platform/whenIdle';
import { updateRecentlyViewedProducts } from '../recent/operations';
import { type InStockNotificationForm, ProductsApi } from './api';
import {
  inStockNotificationFormSubmittedErrorEvent,
  inStockNotificationFormSubmittedEvent,
  viewItemAnalyticsEvent,
} from './events';

export interface ProductRequest {
  id: string;
  /**
   * The key of the product in the state, by default its id. With a different key, the product has
   * separate choices, independent of those on its page.
   */
  keptAs?: string;
  /** The SKU of the variant that is selected at first. */
  variantId?: string;
  /** Whether to discard the shopper's previous choices. */
  selectVariantId?: boolean;
  /**
   * For an exchange: the price of the returned item. Only variants that can replace it are offered,
   * and the view isn't reported to analytics.
   */
  replacedCost?: number;
  /** Updates the product on its open page, which doesn't count as another view. */
  isRefresh?: boolean;
}

export const keptAs = (request: ProductRequest): string => request.keptAs ?? request.id;

/** Loads a product's details. Its type string is "products". */
export const getProduct = operation(
  'products',
  async ({ payload, onSuccess }: Request<ProductRequest>, store) => {
    const { id, isRefresh, replacedCost } = payload;
    const result = await ProductsApi.getProductDetails(id);
    // An empty response means that the product hasn't changed.
    const product = result.data || own(store.getState().products.products, keptAs(payload));
    if (result.error) return result;
    if (!product) return { error: HttpErrorResponseModel({ message: UIMessages.GENERIC_ERROR }) };
    notify(onSuccess);
    if (!isRefresh && replacedCost === undefined) {
      // Show the product first.
      whenIdle(() => {
        viewItemAnalyticsEvent(product);
        store.dispatch(getProductQuestions(firstPage(id)));
        store.dispatch(getComments(id));
        if (keptAs(payload) === id) store.dispatch(updateRecentlyViewedProducts(id));
      });
    }
    return result;
  },
  { shared: true, resource: ({ payload }) => `product ${keptAs(payload)}` },
);

export const submitInStockNotificationForm = operation(
  'submitInStockNotificationForm',
  async ({ payload, onSuccess, onError }: Request<InStockNotificationForm, [], [string]>) => {
    const result = await submitOnce(payload, async () => {
      const answer = await ProductsApi.submitInStockNotificationForm(payload);
      if (answer.error) inStockNotificationFormSubmittedErrorEvent(answer.error);
      return answer;
    });
    const { error } = result;
    if (error) {
      notify(onError, reasonOf(error));
    } else {
      HapticFeedback.success();
      inStockNotificationFormSubmittedEvent(payload.productId);
      notify(onSuccess);
    }
    return result;
  },
);
