import { selectDeliveryMethod } from '@/features/products/details/variantSelectors';
import { GiftCardDeliveryMethods } from '@/features/products/giftCards';
import { useProductIdSelector } from '@/features/products/ProductIdContext';
import { EmailGiftCardDesignBlock } from './EmailGiftCardDesignBlock';
import { ProductGiftCardForm } from './ProductGiftCardForm';

/** What else a gift card needs that is sent by e-mail: a look, and somebody to get it. */
export function GiftCardOptions() {
  const deliveryMethod = useProductIdSelector(selectDeliveryMethod);
  if (deliveryMethod !== GiftCardDeliveryMethods.EMAIL) return null;
  return (
    <>
      <EmailGiftCardDesignBlock />
      <ProductGiftCardForm />
    </>
  );
}
