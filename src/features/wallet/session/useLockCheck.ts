import { useEffect, useEffectEvent } from 'react';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { useWalletUnlock } from './useWalletUnlock';
import { useWalletIsLocked } from './WalletContext';

/** Asks the shopper to unlock the wallet if it is locked, or gets locked, while they look at it. */
export function useLockCheck(): void {
  const isLocked = useWalletIsLocked();
  const unlock = useEffectEvent(useWhileOpen()(useWalletUnlock()));
  useEffect(() => {
    if (isLocked) unlock();
  }, [isLocked]);
}
