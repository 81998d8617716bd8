import { createContext } from 'react';

interface WalletCardId {
  /** Of the card that the wallet shows; empty while none is known. */
  cardId: string;
  setCardId: (cardId: string) => void;
}

export const WalletCardIdContext = createContext<WalletCardId>({
  cardId: '',
  setCardId: () => console.warn('no theme provider'),
});
