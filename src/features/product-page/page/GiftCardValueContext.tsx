/*
 * Shares the value and design of a gift card with the components below the provider. The value is
 * local state that starts at 25 dollars, while the design id is read from the store and is empty
 * for other products.
 */
import { createContext, type ReactNode, use, useEffect, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import {
  ProductIdContext,
  useProductIdSelector,
} from '@/features/products/components/ProductIdContext';
import { selectIsGiftCard } from '@/features/products/details/selectors';
import { selectGiftCardDesign } from '@/features/products/messages/giftCardDesign';
import { clearGiftCardSelections } from '@/features/products/state/slice';

interface GiftCardValue {
  /** In dollars. */
  giftCardValue: number;
  setGiftCardValue: (value: number) => void;
  giftCardDesignId: string;
}

/**
 * These defaults apply outside a provider, where setting a value does nothing.
 */
const GiftCardValueContext = createContext<GiftCardValue>({
  giftCardValue: 0,
  setGiftCardValue: () => {},
  giftCardDesignId: '',
});

/** The gift card that is being put together; each page begins with a new one. */
export function GiftCardValueContextProvider({ children }: { children: ReactNode }) {
  const dispatch = useAppDispatch();
  const productId = use(ProductIdContext);
  const [giftCardValue, setGiftCardValue] = useState(25);
  const isGiftCard = useProductIdSelector(selectIsGiftCard);
  const giftCardDesignId = useAppSelector((state) =>
    isGiftCard ? selectGiftCardDesign(state, productId) : '',
  );
  // Clears what the store has kept for this product. `isGiftCard` is a dependency, so this also
  // runs if the product turns out to be a gift card after the first render.
  useEffect(() => {
    if (isGiftCard) dispatch(clearGiftCardSelections(productId));
  }, [dispatch, isGiftCard, productId]);
  return (
    <GiftCardValueContext value={{ giftCardValue, setGiftCardValue, giftCardDesignId }}>
      {children}
    </GiftCardValueContext>
  );
}

export const useGiftCardValue = () => use(GiftCardValueContext);
