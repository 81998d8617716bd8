import { waitForAuth } from '@/api/auth/waiting';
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
   * What the state knows the product by, its id unless given. Under a name of its own it has choices
   * of its own, whatever the shopper chooses on its page.
   */
  keptAs?: string;
  /** The SKU of the variant that is chosen at first. */
  variantId?: string;
  /** Starts with a fresh choice of variant in place of the shopper's last one. */
  selectVariantId?: boolean;
  /** What an item cost that is given back. Only what can replace it is offered, and not reported. */
  replacedCost?: number;
}

export const keptAs = (request: ProductRequest): string => request.keptAs ?? request.id;

/** Loads a product's details. Known as "products" to the log and the state. */
export const getProduct = operation(
  'products',
  async ({ payload, onSuccess }: Request<ProductRequest>, store) => {
    const { id, replacedCost } = payload;
    await waitForAuth(store.getState);
    const result = await ProductsApi.getProductDetails(id);
    // An answer without a body says that the product is still the one we hold.
    const product = result.data || own(store.getState().products.products, keptAs(payload));
    if (result.error) return result;
    if (!product) return { error: HttpErrorResponseModel({ message: UIMessages.GENERIC_ERROR }) };
    notify(onSuccess);
    if (replacedCost === undefined) {
      // The product itself is shown first.
      whenIdle(() => {
        viewItemAnalyticsEvent(product);
        store.dispatch(getProductQuestions(firstPage(id)));
        store.dispatch(getComments(id));
        if (keptAs(payload) === id) store.dispatch(updateRecentlyViewedProducts(id));
      });
    }
    return result;
  },
  { shared: true, place: ({ payload }) => `product ${keptAs(payload)}` },
);

export const submitInStockNotificationForm = operation(
  'submitInStockNotificationForm',
  async ({ payload, onSuccess, onError }: Request<InStockNotificationForm, [], [string]>) => {
    const result = await ProductsApi.submitInStockNotificationForm(payload);
    const { error } = result;
    if (error) {
      inStockNotificationFormSubmittedErrorEvent(error);
      notify(onError, reasonOf(error));
    } else {
      HapticFeedback.success();
      inStockNotificationFormSubmittedEvent(payload.productId);
      notify(onSuccess);
    }
    return result;
  },
);
