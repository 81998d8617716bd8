import type { ReactNode } from 'react';
import { useEnhancedSecurityWatcher } from './useEnhancedSecurityWatcher';
import { WalletContext } from './WalletContext';

/** Shares one lock of the wallet with all pages. */
export const WalletContextProvider = ({ children }: { children: ReactNode }) => (
  <WalletContext.Provider value={useEnhancedSecurityWatcher()}>{children}</WalletContext.Provider>
);
