import type { ComponentType } from 'react';
import { useIsSignedOut } from '@/api/auth/selectors';
import { useWalletIsLocked } from '@/features/wallet/session/WalletContext';
import { KeptPage } from '@/ui/screens/KeptPage';
import { lazyScreen } from './lazyScreen';

/** Returns a function that makes `Cover` replace a page for as long as `useIsCovered` is true. */
function coveredBy(Cover: ComponentType, useIsCovered: () => boolean) {
  const coverable = new Map<ComponentType, ComponentType>();

  return (Page: ComponentType): ComponentType => {
    const known = coverable.get(Page);
    if (known) return known;

    function CoverablePage() {
      const isCovered = useIsCovered();
      return (
        <>
          <KeptPage isHidden={isCovered}>
            <Page />
          </KeptPage>
          {isCovered && <Cover />}
        </>
      );
    }
    coverable.set(Page, CoverablePage);
    return CoverablePage;
  };
}

/** Returns a page that is only shown while the wallet is unlocked. */
export const behindWalletLock = coveredBy(lazyScreen('LockedCardPage'), useWalletIsLocked);

/** Returns a page that is only shown while a customer is signed in. */
export const behindSignIn = coveredBy(lazyScreen('SignInAgainPage'), useIsSignedOut);
