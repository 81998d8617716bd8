import { useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { watchShopper } from '@/core/store/shopperChange';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { addGiftCard } from '../operations';
import { selectGiftCardFailure } from '../selectors';
import { addRecentlyUploadedGiftCardNumber } from '../slice';
import type { EnteredGiftCard } from './AddGiftCardWithScanView';

interface SaveGiftCardOptions {
  /** Whether the number was scanned with the camera. */
  isCamera?: boolean;
  /** Called after the card was saved, unless the shopper has left the page. */
  onSaved: () => void;
}

/** Saves a card and adds it to the list of recently added ones. */
export function useSaveGiftCard({ isCamera, onSaved }: SaveGiftCardOptions) {
  const dispatch = useAppDispatch();
  const whileOpen = useWhileOpen();
  const failure = useAppSelector(selectGiftCardFailure);
  const [hasFailed, setHasFailed] = useState(false);

  /** Resolves to whether the card was saved. */
  async function save(card: EnteredGiftCard): Promise<boolean> {
    const hasLeft = watchShopper();
    const saved = await dispatch(addGiftCard({ ...card, isCamera }));
    const isSaved = addGiftCard.fulfilled.match(saved);
    setHasFailed(!isSaved);
    if (!isSaved) return false;
    if (!hasLeft()) dispatch(addRecentlyUploadedGiftCardNumber(card.number));
    whileOpen(onSaved)();
    return true;
  }
  return { errorMessage: hasFailed ? failure : '', save };
}
