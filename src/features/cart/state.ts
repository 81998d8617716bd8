import type { HttpErrorResponseModel } from '@/core/errors/requestError';
import { PaymentTypeEnum } from '@/features/cart/paymentTypes';
import type { LineGroups } from './groupLines';
import type { CartItemsModel, CartModel } from './models';

export interface CartState extends LineGroups {
  cartDetails: CartModel | null;
  chosenPaymentMethod: PaymentTypeEnum;
  /** Whether the shopper has subscribed to emails at checkout. */
  emailOptIn: boolean;
  error: HttpErrorResponseModel | null;
  /** The full action type of the last cart operation that failed. */
  errorActionType: string | null;
  /** How many requests were refused or failed in a row, apart from the reloads after failures. */
  errorCount: number;
  /** To the terms for restricted products. */
  hasAgreedToTerms: boolean;
  itemEntities: Record<string, CartItemsModel>;
  /** In the cart's order, without the lines that are being removed. */
  itemIds: string[];

  /** Whether an operation is running that can change the amounts. */
  isPending: boolean;
  /** The type strings of the running cart operations. */
  isPendingAction: string[];
  isPendingAddToCart: boolean;
  /** The delivery method of the product that is being added. */
  isPendingShipIt: boolean;
  isPendingPickUp: boolean;
  isPendingSameDayDelivery: boolean;
  /** The SKUs of products that are being added. */
  isPendingIds: string[];
  pendingRemovalIds: string[];
  pendingProductQuantityIds: string[];
  pendingProductFulfillmentMethodIds: string[];
  isPendingCouponAction: boolean;
  isPendingOfferAction: boolean;
  /** The keys of offers that are being removed. */
  isPendingOfferIds: string[];
  isPendingGiftCardChange: boolean;
  /** The numbers of gift cards that are being added or removed as payment. */
  giftCardNumberPending: string[];
  isPendingGiftMessage: boolean;
  isPendingStartCheckout: boolean;
  /** The id of the address that is being selected. */
  isSelectingAddressId: string;
}

export const initialState: CartState = {
  cartDetails: null,
  chosenPaymentMethod: PaymentTypeEnum.UNKNOWN,
  emailOptIn: false,
  error: null,
  errorActionType: null,
  errorCount: 0,
  hasAgreedToTerms: false,
  itemEntities: {},
  itemIds: [],
  emailItItemIds: [],
  pickUpItemIds: [],
  sameDayItemIds: [],
  shipItItemIds: [],
  isPending: false,
  isPendingAction: [],
  isPendingAddToCart: false,
  isPendingShipIt: false,
  isPendingPickUp: false,
  isPendingSameDayDelivery: false,
  isPendingIds: [],
  pendingRemovalIds: [],
  pendingProductQuantityIds: [],
  pendingProductFulfillmentMethodIds: [],
  isPendingCouponAction: false,
  isPendingOfferAction: false,
  isPendingOfferIds: [],
  isPendingGiftCardChange: false,
  giftCardNumberPending: [],
  isPendingGiftMessage: false,
  isPendingStartCheckout: false,
  isSelectingAddressId: '',
};

declare module '@/core/store/state' {
  interface RootState {
    cart: CartState;
  }
}
