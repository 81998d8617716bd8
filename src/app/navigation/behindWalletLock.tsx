import { Activity, type ComponentType, useState } from 'react';
import { useWalletIsLocked } from '@/features/wallet/session/WalletContext';
import { IsHidden } from '@/ui/screens/useIsShown';
import { lazyScreen } from './lazyScreen';

const LockedCardPage = lazyScreen('LockedCardPage');

const lockable = new Map<ComponentType, ComponentType>();

/**
 * Returns a page that is only shown while the wallet is unlocked. If the wallet locks while the
 * page is open, a hidden `Activity` keeps its state, but shows nothing and runs no effects.
 * `Activity` doesn't hide modal windows: `IsHidden` closes them.
 */
export function behindWalletLock(Page: ComponentType): ComponentType {
  const known = lockable.get(Page);
  if (known) return known;

  function LockablePage() {
    const isLocked = useWalletIsLocked();
    const [wasOpen, setWasOpen] = useState(!isLocked);
    if (!isLocked && !wasOpen) setWasOpen(true);
    return (
      <>
        {isLocked && <LockedCardPage />}
        {wasOpen && (
          <Activity mode={isLocked ? 'hidden' : 'visible'}>
            <IsHidden value={isLocked}>
              <Page />
            </IsHidden>
          </Activity>
        )}
      </>
    );
  }
  lockable.set(Page, LockablePage);
  return LockablePage;
}
