import { createContext } from 'react';

interface WalletCardId {
  /** The id of the selected card; empty until the cards have loaded. */
  cardId: string;
  setCardId: (cardId: string) => void;
}

export const WalletCardIdContext = createContext<WalletCardId>({
  cardId: '',
  setCardId: () => console.warn('no theme provider'),
});
