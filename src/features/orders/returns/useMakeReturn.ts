import { ExternalLinks } from '@/core/config/externalLinks';
import { openOutside } from '@/core/links/openOutside';
import { useAppDispatch } from '@/core/store/hooks';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { getAvailableItemsToReturn } from './operations';

/** Something is brought back through the web site, which is told of the order first. */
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
