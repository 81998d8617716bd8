import { type ReactNode, useState } from 'react';
import { WalletCardIdContext } from './WalletCardIdContext';

/** Which of the customer's cards the wallet shows. */
export function WalletCardIdContextProvider({ children }: { children: ReactNode }) {
  const [cardId, setCardId] = useState('');
  return (
    <WalletCardIdContext.Provider value={{ cardId, setCardId }}>
      {children}
    </WalletCardIdContext.Provider>
  );
}
