import { createContext, type ReactNode } from 'react';

interface WalletContextValue {
  /** The wallet hides the card's data until the shopper signs in again. */
  walletIsLocked: boolean;
  /** The shopper should be offered enhanced security. */
  showPrompt: boolean;
  dismissPrompt: () => void;
}

const OPEN: WalletContextValue = {
  walletIsLocked: false,
  showPrompt: false,
  dismissPrompt: () => {},
};

export const WalletContext = createContext(OPEN);

/** Shares the wallet's lock with the tabs. There is nothing to lock until the wallet is built. */
export function WalletContextProvider({ children }: { children: ReactNode }) {
  return <WalletContext.Provider value={OPEN}>{children}</WalletContext.Provider>;
}
