import { useState } from 'react';
import { reasonOf } from '@/core/errors/reason';
import { useAppDispatch } from '@/core/store/hooks';
import { whenInDoubt } from '@/core/store/operation';
import { watchShopper } from '@/core/store/shopperChange';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { addGiftCard } from '../operations';
import { addRecentlyUploadedGiftCardNumber } from '../slice';
import type { EnteredGiftCard } from './AddGiftCardWithScanView';

interface SaveGiftCardOptions {
  /** Whether the number was scanned with the camera. */
  isCamera?: boolean;
  /** Called after the card was saved, unless the shopper has left the page or was signed out. */
  onSaved: () => void;
}

/** Saves a card and adds it to the list of recently added ones. */
export function useSaveGiftCard({ isCamera, onSaved }: SaveGiftCardOptions) {
  const dispatch = useAppDispatch();
  const whileOpen = useWhileOpen();
  const [errorMessage, setErrorMessage] = useState('');

  /** Resolves to whether the card was saved. Calls `allowRetry` if that is in doubt. */
  async function save(card: EnteredGiftCard, allowRetry: () => void): Promise<boolean> {
    const hasLeft = watchShopper();
    setErrorMessage('');
    const saved = await whenInDoubt(dispatch(addGiftCard({ ...card, isCamera })), allowRetry);
    if (addGiftCard.rejected.match(saved)) {
      setErrorMessage(reasonOf(saved.payload));
      return false;
    }
    if (hasLeft()) return true;
    dispatch(addRecentlyUploadedGiftCardNumber(card.number));
    whileOpen(onSaved)();
    return true;
  }
  return { errorMessage, save };
}
