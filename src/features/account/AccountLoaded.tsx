import type { ReactNode } from 'react';
import { getAccountInfo } from '@/api/account/operations';
import { selectLacksAccount } from '@/api/account/selectors';
import { useAppSelector } from '@/core/store/hooks';
import { useRead } from '@/core/store/useRead';
import { Loaded } from '@/ui/screens/Loaded';

/** For pages that depend on the customer's record. Guests have none. */
export function AccountLoaded({ children }: { children: ReactNode }) {
  const isMissing = useAppSelector(selectLacksAccount);
  const account = useRead(getAccountInfo, undefined);
  return (
    <Loaded failure="Your account didn’t load." reads={isMissing ? [account] : []}>
      {children}
    </Loaded>
  );
}
