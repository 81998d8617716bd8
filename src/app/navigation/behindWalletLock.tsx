import type { ComponentType } from 'react';
import { useWalletIsLocked } from '@/features/wallet/session/WalletContext';
import { KeptPage } from '@/ui/screens/KeptPage';
import { lazyScreen } from './lazyScreen';

const LockedCardPage = lazyScreen('LockedCardPage');

const lockable = new Map<ComponentType, ComponentType>();

/** Returns a page that is only shown while the wallet is unlocked. */
export function behindWalletLock(Page: ComponentType): ComponentType {
  const known = lockable.get(Page);
  if (known) return known;

  function LockablePage() {
    const isLocked = useWalletIsLocked();
    return (
      <>
        <KeptPage isHidden={isLocked}>
          <Page />
        </KeptPage>
        {isLocked && <LockedCardPage />}
      </>
    );
  }
  lockable.set(Page, LockablePage);
  return LockablePage;
}
