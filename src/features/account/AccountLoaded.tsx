import type { ReactNode } from 'react';
import { getAccountInfo } from '@/api/account/operations';
import { selectLacksAccount } from '@/api/account/selectors';
import { useAppSelector } from '@/core/store/hooks';
import { useRead } from '@/core/store/useRead';
import { Loaded } from '@/ui/screens/Loaded';

/**
 * Loads the customer's account before it shows its children. Guests have no account, so nothing is
 * loaded.
 */
export function AccountLoaded({ children }: { children: ReactNode }) {
  const isMissing = useAppSelector(selectLacksAccount);
  const account = useRead(getAccountInfo, undefined);
  return (
    <Loaded failure="Your account didn’t load." reads={isMissing ? [account] : []}>
      {children}
    </Loaded>
  );
}
