import { ExternalLinks } from '@/core/config/externalLinks';
import { openOutside } from '@/core/links/openOutside';
import { useAppDispatch } from '@/core/store/hooks';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { getAvailableItemsToReturn } from './operations';

/**
 * Returns a function that requests the returnable items, and then opens the web site to return
 * them. It also opens the web site if the request failed.
 */
export function useMakeReturn(orderNumber: string, email: string, onOpen?: () => void): () => void {
  const dispatch = useAppDispatch();
  const whileOpen = useWhileOpen();
  const open = whileOpen(() => {
    onOpen?.();
    openOutside(ExternalLinks.quorvelReturns);
  });
  return () => {
    dispatch(
      getAvailableItemsToReturn({
        payload: { orderNumber, email },
        onSuccess: open,
        onError: open,
      }),
    );
  };
}
