import type { AddressValues } from '@/api/addresses/models';
import type { AddToCartTypes } from '@/features/products/addToCartTypes';

// Arguments of cart requests.

/** A gift card that is sent by mail only has a value. */
export interface GiftCardInfo {
  /** In dollars. */
  value: number;
  giftCardOptionId?: string;
  emailDeliveryDate?: string | null;
  recipientEmail?: string;
  message?: string;
}

export interface AddToCartPayload {
  addToCartType: AddToCartTypes;
  /** The variant's SKU. */
  itemId: string;
  /** The product that the variant belongs to. */
  productId?: string;
  quantity?: number;
  name?: string;
  /** The store's key. */
  pickUpFromStoreId?: string | null;
  giftCardInfo?: GiftCardInfo | null;
}

export interface ProductSet {
  productName?: string;
  items: {
    /** The variant's SKU. */
    productId: string;
    quantity: number;
    giftCardInfo?: GiftCardInfo | null;
    addToCartType?: AddToCartTypes;
  }[];
}

export interface RegistryItem {
  sku: string;
  quantity?: number;
  registryId: string;
}

export interface ServiceItem {
  serviceSku: string;
  parentLineItemId: string;
  pickUpFromStoreKey?: string;
}

/** Values that are left out don't change. */
export interface CartLineChange {
  itemId: string;
  quantity?: number;
  pickUpFromStoreId?: string | null;
  useSameDayDelivery?: boolean;
  giftCardInfo?: unknown;
}

/** An address that is not in the customer's address book. */
export interface CartAddress extends Omit<AddressValues, 'addressId' | 'isPrimary'> {
  email?: string;
  useForBilling?: boolean;
}

export interface GiftMessage {
  /** Not sent for employees. */
  recipientEmail?: string;
  message: string;
}
