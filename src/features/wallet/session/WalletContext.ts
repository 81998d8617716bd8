import { createContext, use } from 'react';

interface WalletContextValue {
  /** Whether the card's data is hidden until the shopper signs in again. */
  walletIsLocked: boolean;
  /** Whether to offer enhanced security. */
  showPrompt: boolean;
  /** Call this when the shopper has answered the offer. */
  dismissPrompt: () => void;
}

/** Without a provider, the wallet is unlocked. */
export const WalletContext = createContext<WalletContextValue>({
  walletIsLocked: false,
  showPrompt: false,
  dismissPrompt: () => {},
});

export const useWalletIsLocked = () => use(WalletContext).walletIsLocked;
