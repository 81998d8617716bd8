import { useState } from 'react';
import { setWalletEnhancedSecurity } from '@/api/account/operations';
import {
  selectHasWalletSecurityEnabled,
  selectIsPendingEnhancedSecurity,
} from '@/api/account/selectors';
import { failureToast } from '@/core/messages/toasts';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';

/**
 * The value and handlers of the switch for the wallet's security. `onChanged` is called after each
 * change was saved.
 */
export function useEnhancedSecuritySwitch(onChanged: (isOn: boolean, action: string) => void) {
  const dispatch = useAppDispatch();
  const isOnInAccount = useAppSelector(selectHasWalletSecurityEnabled);
  const isPending = useAppSelector(selectIsPendingEnhancedSecurity);
  /**
   * The customer's last choice, unless saving it failed. Until there is one, the switch shows the
   * account's value.
   */
  const [wanted, setWanted] = useState<boolean>();

  function onToggle(value: boolean) {
    setWanted(value);
    dispatch(
      setWalletEnhancedSecurity({
        payload: value,
        onSuccess: (action) => onChanged(value, action),
        onError() {
          setWanted(undefined);
          dispatch(failureToast('Error updating status. Please try again later.'));
        },
      }),
    );
  }
  return { value: wanted ?? isOnInAccount, disabled: isPending, isPending, onToggle };
}
