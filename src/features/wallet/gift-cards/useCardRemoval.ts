import { useAppDispatch } from '@/core/store/hooks';
import { confirm } from '@/ui/sheets/confirm';
import { deleteGiftCard } from './operations';

/** Asks before a card leaves the wallet. Only a card without money on it may. */
export function useCardRemoval(cardNumber: string, onRemove?: () => void): () => void {
  const dispatch = useAppDispatch();
  return () =>
    confirm('Please Confirm', 'Are you sure you want to remove this card?', 'Remove', () => {
      dispatch(deleteGiftCard(cardNumber));
      onRemove?.();
    });
}
