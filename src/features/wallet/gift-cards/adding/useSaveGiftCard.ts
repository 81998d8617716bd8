import { useAppDispatch } from '@/core/store/hooks';
import { watchShopper } from '@/core/store/session';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { addGiftCard } from '../operations';
import { addRecentlyUploadedGiftCardNumber } from '../slice';
import type { EnteredGiftCard } from './AddGiftCardWithScanView';

interface SaveGiftCardOptions {
  /** Whether the camera has read the number. */
  isCamera?: boolean;
  /** Leads on, if the shopper is still there. */
  onSaved: () => void;
}

/** Puts a card into the wallet, and among those that the summary lists. Tells whether it is there. */
export function useSaveGiftCard({ isCamera, onSaved }: SaveGiftCardOptions) {
  const dispatch = useAppDispatch();
  const whileOpen = useWhileOpen();

  return async (card: EnteredGiftCard): Promise<boolean> => {
    const hasLeft = watchShopper();
    const saved = await dispatch(addGiftCard({ ...card, isCamera }));
    if (addGiftCard.rejected.match(saved)) return false;
    if (!hasLeft()) dispatch(addRecentlyUploadedGiftCardNumber(card.number));
    whileOpen(onSaved)();
    return true;
  };
}
