import { useEffect, useEffectEvent } from 'react';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { useWalletUnlock } from './useWalletUnlock';
import { useWalletIsLocked } from './WalletContext';

/**
 * Asks the shopper to unlock the wallet if it is locked when the page opens, or gets locked later.
 */
export function useLockCheck(): void {
  const isLocked = useWalletIsLocked();
  const unlock = useEffectEvent(useWhileOpen()(useWalletUnlock()));
  useEffect(() => {
    if (isLocked) unlock();
  }, [isLocked]);
}
