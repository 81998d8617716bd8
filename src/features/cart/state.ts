import { PaymentTypeEnum } from '@/core/constants/enums';
import type { HttpErrorResponseModel } from '@/core/errors/requestError';
import type { LineGroups } from './groupLines';
import type { CartItemsModel, CartModel } from './models';

export interface CartState extends LineGroups {
  cartDetails: CartModel | null;
  chosenPaymentMethod: PaymentTypeEnum;
  /** The choice made at checkout. */
  emailOptIn: boolean;
  error: HttpErrorResponseModel | null;
  /** The full type of the last cart operation that failed. */
  errorActionType: string | null;
  /** The failures that the server has answered with since the last success. */
  errorCount: number;
  /** To the terms of what may not be sold to everybody. */
  hasAgreedToTerms: boolean;
  itemEntities: Record<string, CartItemsModel>;
  /** In the cart's order, without those that are being removed. */
  itemIds: string[];

  /** A cart operation runs. */
  isPending: boolean;
  /** The type strings of the cart operations that run. */
  isPendingAction: string[];
  isPendingAddToCart: boolean;
  /** How the product that is being added will reach the shopper. */
  isPendingShipIt: boolean;
  isPendingPickUp: boolean;
  isPendingSameDayDelivery: boolean;
  /** The SKUs that are being added. */
  isPendingIds: string[];
  pendingRemovalIds: string[];
  pendingProductQuantityIds: string[];
  pendingProductFulfillmentMethodIds: string[];
  isPendingCouponAction: boolean;
  isPendingOfferAction: boolean;
  /** The offers that are being removed. */
  isPendingOfferIds: string[];
  isPendingGiftCardChange: boolean;
  /** The gift cards that are being put on or taken off as payment. */
  giftCardNumberPending: string[];
  isPendingGiftMessage: boolean;
  isPendingStartCheckout: boolean;
  /** The address that is being chosen. */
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
