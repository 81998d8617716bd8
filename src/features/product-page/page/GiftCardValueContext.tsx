import { createContext, type ReactNode, use, useState } from 'react';

interface GiftCardValue {
  /** In dollars. */
  giftCardValue: number;
  setGiftCardValue: (value: number) => void;
  giftCardDesignId: string;
  setGiftCardDesignId: (id: string) => void;
}

const GiftCardValueContext = createContext<GiftCardValue>({
  giftCardValue: 0,
  setGiftCardValue: () => {},
  giftCardDesignId: '',
  setGiftCardDesignId: () => {},
});

/** The gift card that is being put together; each page begins with a new one. */
export function GiftCardValueContextProvider({ children }: { children: ReactNode }) {
  const [giftCardValue, setGiftCardValue] = useState(25);
  const [giftCardDesignId, setGiftCardDesignId] = useState('EGC_GenericCard');
  return (
    <GiftCardValueContext
      value={{ giftCardValue, setGiftCardValue, giftCardDesignId, setGiftCardDesignId }}
    >
      {children}
    </GiftCardValueContext>
  );
}

export const useGiftCardValue = () => use(GiftCardValueContext);
