import { createContext, use } from 'react';

interface WalletContextValue {
  /** The wallet hides the card's data until the shopper signs in again. */
  walletIsLocked: boolean;
  /** The shopper should be offered enhanced security. */
  showPrompt: boolean;
  /** Notes that the shopper has answered the offer. */
  dismissPrompt: () => void;
}

/** Without a provider, the wallet counts as unlocked. */
export const WalletContext = createContext<WalletContextValue>({
  walletIsLocked: false,
  showPrompt: false,
  dismissPrompt: () => {},
});

export const useWalletIsLocked = () => use(WalletContext).walletIsLocked;
