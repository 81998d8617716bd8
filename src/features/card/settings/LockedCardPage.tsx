/*
 * Draws a sign-in prompt in place of the card pages and keeps the support row below it, so help
 * stays within reach. useWalletUnlock is a hook: it runs during render and returns the button's
 * handler.
 */
import { useLockCheck } from '@/features/wallet/session/useLockCheck';
import { useWalletUnlock } from '@/features/wallet/session/useWalletUnlock';
import { PageHeader } from '@/ui/headers/PageHeader';
import { EmptyDataState } from '@/ui/screens/EmptyDataState';
import { CardSupportRow } from './SettingsRow';

/** Shown instead of any page about the card while the wallet is locked. */
export function LockedCardPage() {
  useLockCheck();
  return (
    <>
      <PageHeader title="QUORVEL® VISA®" />
      <EmptyDataState
        buttonText="Sign In"
        onPress={useWalletUnlock()}
        subtitle="Sign in to manage your card."
        title="Your wallet is locked"
      />
      <CardSupportRow />
    </>
  );
}
