import type { ReactNode } from 'react';
import { getAccountInfo } from '@/api/account/operations';
import { selectLacksAccount } from '@/api/account/selectors';
import { useAppSelector } from '@/core/store/hooks';
import { useRead } from '@/core/store/useRead';
import { Loaded } from '@/ui/screens/Loaded';

interface AccountLoadedProps {
  /** Shows the children at once, because they keep their place free themselves. */
  isHeld?: boolean;
  children: ReactNode;
}

/**
 * Loads the customer's account before it shows its children. Guests have no account, so nothing is
 * loaded.
 */
export function AccountLoaded({ isHeld, children }: AccountLoadedProps) {
  const isMissing = useAppSelector(selectLacksAccount);
  const account = useRead(getAccountInfo, undefined);
  return (
    <Loaded failure="Your account didn’t load." isHeld={isHeld} reads={isMissing ? [account] : []}>
      {children}
    </Loaded>
  );
}
