import type { ReactNode } from 'react';

/** Shares the wallet's lock with the tabs. There is nothing to lock until the wallet is built. */
export const WalletContextProvider = ({ children }: { children: ReactNode }) => children;
