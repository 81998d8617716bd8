import type { ReactNode } from 'react';
import { useEnhancedSecurityWatcher } from './useEnhancedSecurityWatcher';
import { WalletContext } from './WalletContext';

/** Shares the wallet's lock with all pages. */
export const WalletContextProvider = ({ children }: { children: ReactNode }) => (
  <WalletContext.Provider value={useEnhancedSecurityWatcher()}>{children}</WalletContext.Provider>
);
