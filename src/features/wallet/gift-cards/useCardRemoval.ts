import { useAppDispatch } from '@/core/store/hooks';
import { confirm } from '@/ui/sheets/confirm';
import { deleteGiftCard } from './operations';

/**
 * Returns a function that removes a card after the shopper has confirmed it. Only offer it for
 * empty cards.
 */
export function useCardRemoval(cardNumber: string, onRemove?: () => void): () => void {
  const dispatch = useAppDispatch();
  return () =>
    confirm('Please Confirm', 'Are you sure you want to remove this card?', 'Remove', () => {
      dispatch(deleteGiftCard(cardNumber));
      onRemove?.();
    });
}
