import type { ReactNode } from 'react';
import { getAccountInfo } from '@/api/account/operations';
import { selectAccountInfo } from '@/api/account/selectors';
import { selectIsSigningOut, useIsSignedOut } from '@/api/auth/selectors';
import { useAppSelector } from '@/core/store/hooks';
import { useRead } from '@/core/store/useRead';
import { Loaded } from '@/ui/screens/Loaded';

/**
 * For what depends on the customer's record. Without it a cardholder looks like a customer without
 * a card.
 */
export function AccountLoaded({ children }: { children: ReactNode }) {
  // A customer who signs out has no account any more, before there is a guest session.
  const isSigningOut = useAppSelector(selectIsSigningOut);
  const hasCustomer = !useIsSignedOut() && !isSigningOut;
  const hasAccount = useAppSelector(selectAccountInfo) !== null;
  const account = useRead(getAccountInfo, undefined);
  return (
    <Loaded failure="Your account didn’t load." reads={hasCustomer && !hasAccount ? [account] : []}>
      {children}
    </Loaded>
  );
}
