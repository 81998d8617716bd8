import { type ReactNode, useState } from 'react';
import { selectHasLinkedAccount } from '@/api/account/selectors';
import { useAppSelector } from '@/core/store/hooks';
import { useCardLoads } from './useCardLoads';
import { WalletCardIdContext } from './WalletCardIdContext';

/** Which of the customer's cards the wallet shows: the first one, until they choose another. */
export function WalletCardIdContextProvider({ children }: { children: ReactNode }) {
  const [cardId, setCardId] = useState('');
  const hasLinkedCard = useAppSelector(selectHasLinkedAccount);
  // The next card that is linked is another one.
  if (cardId && !hasLinkedCard) setCardId('');
  useCardLoads(cardId, setCardId);
  return (
    <WalletCardIdContext.Provider value={{ cardId, setCardId }}>
      {children}
    </WalletCardIdContext.Provider>
  );
}
