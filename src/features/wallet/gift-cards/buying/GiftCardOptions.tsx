/*
 * Adds the design picker and the recipient form to a gift card's product page, but only while the
 * selected variant is delivered by email.
 */
import { selectDeliveryMethod } from '@/features/products/details/variantSelectors';
import { GiftCardDeliveryMethods } from '@/features/products/giftCards';
import { useProductIdSelector } from '@/features/products/ProductIdContext';
import { EmailGiftCardDesignBlock } from './EmailGiftCardDesignBlock';
import { ProductGiftCardForm } from './ProductGiftCardForm';

/** The design and recipient of an emailed gift card. */
export function GiftCardOptions() {
  const deliveryMethod = useProductIdSelector(selectDeliveryMethod);
  // Another delivery method, or none, needs neither a design nor an email address.
  if (deliveryMethod !== GiftCardDeliveryMethods.EMAIL) return null;
  return (
    <>
      <EmailGiftCardDesignBlock />
      <ProductGiftCardForm />
    </>
  );
}
