import { useState } from 'react';
import { setWalletEnhancedSecurity } from '@/api/account/operations';
import {
  selectHasWalletSecurityEnabled,
  selectIsPendingEnhancedSecurity,
} from '@/api/account/selectors';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { failureToast, successToast } from '@/core/toasts/slice';

/** A switch for the wallet's security. `onChanged` hears of each change that the account took. */
export function useEnhancedSecuritySwitch(onChanged: (isOn: boolean, action: string) => void) {
  const dispatch = useAppDispatch();
  const isOnInAccount = useAppSelector(selectHasWalletSecurityEnabled);
  const isPending = useAppSelector(selectIsPendingEnhancedSecurity);
  /** What the customer has asked for; until then the switch follows the account. */
  const [wanted, setWanted] = useState<boolean>();

  function onToggle(value: boolean) {
    setWanted(value);
    dispatch(
      setWalletEnhancedSecurity({
        payload: value,
        onSuccess(action) {
          onChanged(value, action);
          dispatch(successToast('Wallet Security Updated'));
        },
        onError() {
          setWanted(undefined);
          dispatch(failureToast('Error updating status. Please try again later.'));
        },
      }),
    );
  }
  return { value: wanted ?? isOnInAccount, disabled: isPending, isPending, onToggle };
}
