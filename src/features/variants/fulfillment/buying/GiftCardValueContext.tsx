import { createContext, type ReactNode, use, useEffect, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectGiftCardDesign } from '@/features/products/details/giftCardDesign';
import { selectIsGiftCard } from '@/features/products/details/selectors';
import { ProductIdContext, useProductIdSelector } from '@/features/products/ProductIdContext';
import { clearGiftCardSelections } from '@/features/products/state/slice';

interface GiftCardValue {
  /** In dollars. */
  giftCardValue: number;
  setGiftCardValue: (value: number) => void;
  giftCardDesignId: string;
}

const GiftCardValueContext = createContext<GiftCardValue>({
  giftCardValue: 0,
  setGiftCardValue: () => {},
  giftCardDesignId: '',
});

/** The ids of the gift cards with an open product page, once for each page. */
const openPages: string[] = [];

/**
 * Provides the amount and design of the gift card that the shopper is configuring. Opening a page
 * resets what was entered, unless the same gift card is also open on another tab.
 */
export function GiftCardValueContextProvider({ children }: { children: ReactNode }) {
  const dispatch = useAppDispatch();
  const productId = use(ProductIdContext);
  const [giftCardValue, setGiftCardValue] = useState(25);
  const isGiftCard = useProductIdSelector(selectIsGiftCard);
  const giftCardDesignId = useAppSelector((state) =>
    isGiftCard ? selectGiftCardDesign(state, productId) : '',
  );
  useEffect(() => {
    if (!isGiftCard) return undefined;
    if (!openPages.includes(productId)) dispatch(clearGiftCardSelections(productId));
    openPages.push(productId);
    return () => void openPages.splice(openPages.indexOf(productId), 1);
  }, [dispatch, isGiftCard, productId]);
  return (
    <GiftCardValueContext value={{ giftCardValue, setGiftCardValue, giftCardDesignId }}>
      {children}
    </GiftCardValueContext>
  );
}

export const useGiftCardValue = () => use(GiftCardValueContext);
