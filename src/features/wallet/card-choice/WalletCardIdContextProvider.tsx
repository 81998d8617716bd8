import { type ReactNode, useState } from 'react';
import { selectHasLinkedAccount } from '@/api/account/selectors';
import { useAppSelector } from '@/core/store/hooks';
import { useCardLoads } from './useCardLoads';
import { WalletCardIdContext } from './WalletCardIdContext';

/** Provides the selected card: the first one, until the customer chooses another. */
export function WalletCardIdContextProvider({ children }: { children: ReactNode }) {
  const [cardId, setCardId] = useState('');
  const hasLinkedCard = useAppSelector(selectHasLinkedAccount);
  // The card was unlinked. If another one is linked later, it must be selected.
  if (cardId && !hasLinkedCard) setCardId('');
  useCardLoads(cardId, setCardId);
  return (
    <WalletCardIdContext.Provider value={{ cardId, setCardId }}>
      {children}
    </WalletCardIdContext.Provider>
  );
}
