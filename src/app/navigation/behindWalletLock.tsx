import type { ReactElement } from 'react';
import { useWalletIsLocked } from '@/features/wallet/session/WalletContext';
import { later } from './later';

const LockedCardPage = later('LockedCardPage');
// One element for all: a new one would set the header anew, which draws the layout anew, for ever.
const LOCKED = <LockedCardPage />;

const WalletLock = ({ children }: { children: ReactElement }) =>
  useWalletIsLocked() ? LOCKED : children;

/** The `layout` of a page that is drawn only while the wallet is unlocked. */
export const behindWalletLock = (page: { children: ReactElement }) => (
  <WalletLock>{page.children}</WalletLock>
);
