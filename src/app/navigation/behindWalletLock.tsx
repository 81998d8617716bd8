import { Activity, type ComponentType, useState } from 'react';
import { useWalletIsLocked } from '@/features/wallet/session/WalletContext';
import { IsPutAway } from '@/ui/screens/useIsShown';
import { later } from './later';

const LockedCardPage = later('LockedCardPage');

const lockable = new Map<ComponentType, ComponentType>();

/**
 * The page as it is drawn only while the wallet is unlocked. Once the customer has seen it, it waits
 * behind the lock with what was typed there: a hidden activity keeps its state, but draws nothing and
 * runs no effects. It doesn't hide the windows over the page: `IsPutAway` closes them.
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
            <IsPutAway value={isLocked}>
              <Page />
            </IsPutAway>
          </Activity>
        )}
      </>
    );
  }
  lockable.set(Page, LockablePage);
  return LockablePage;
}
