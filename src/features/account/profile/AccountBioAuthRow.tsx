/*
 * Offers to delete the stored sign-in credentials and draws nothing when there are none. The
 * Keychain decides: it is asked after mounting and again after a deletion. The row therefore
 * disappears only once the credentials are no longer found.
 */
import { useCallback, useEffect, useState } from 'react';
import { Keychain } from '@/api/session/Keychain';
import { LocalStore } from '@/core/config/storageKeys';
import { IconButton } from '@/ui/buttons/IconButton';
import { Icons } from '@/ui/icons/Icons';
import { confirm } from '@/ui/sheets/confirm';
import { Colors } from '@/ui/theme/colors';
import { Fact, Panel } from './Panel';

/** Deletes the credentials that are stored on the phone for biometric sign-in. */
export function AccountBioAuthRow() {
  // Starts as false, so the row stays hidden until the first check has answered.
  const [isStored, setIsStored] = useState(false);
  // `deleteItem` reports no errors, so check whether the credentials still exist.
  const check = useCallback(async () => {
    // Keeps only whether an entry exists; the credentials themselves don't enter the component's
    // state.
    setIsStored(Boolean(await Keychain.getItem(LocalStore.Credentials)));
  }, []);
  useEffect(() => {
    check();
  }, [check]);
  if (!isStored) return null;

  const forget = () =>
    confirm(
      'Delete Bio Auth Credentials',
      'Are you sure you want to delete your bio auth credentials?',
      'Confirm',
      async () => {
        // Awaited, because a check that ran alongside the deletion could still find the old entry.
        await Keychain.deleteItem(LocalStore.Credentials);
        await check();
      },
    );
  return (
    <Panel
      action={
        <IconButton label="Delete Bio Auth Credentials" onPress={forget}>
          <Icons.Trash color={Colors.BRAND_PRIMARY} size={24} />
        </IconButton>
      }
    >
      <Fact label="Bio Auth" />
    </Panel>
  );
}
