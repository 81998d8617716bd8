import { useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { watchShopper } from '@/core/store/session';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { addGiftCard } from '../operations';
import { selectGiftCardFailure } from '../selectors';
import { addRecentlyUploadedGiftCardNumber } from '../slice';
import type { EnteredGiftCard } from './AddGiftCardWithScanView';

interface SaveGiftCardOptions {
  /** Whether the camera has read the number. */
  isCamera?: boolean;
  /** Leads on, if the shopper is still there. */
  onSaved: () => void;
}

/** Puts a card into the wallet, and among those that the summary lists. */
export function useSaveGiftCard({ isCamera, onSaved }: SaveGiftCardOptions) {
  const dispatch = useAppDispatch();
  const whileOpen = useWhileOpen();
  const failure = useAppSelector(selectGiftCardFailure);
  const [hasFailed, setHasFailed] = useState(false);

  /** Tells whether the card is there. */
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
