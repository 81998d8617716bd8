import { useEffect, useState } from 'react';
import type { addAddress, updateAddress } from '@/api/addresses/operations';
import { selectAddressesErrorMessage, selectIsPendingAddresses } from '@/api/addresses/selectors';
import { clearAddressesError } from '@/api/addresses/slice';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useClose } from '@/ui/screens/useClose';

/** Saves an address, then closes its form. If that fails, the form stays open with its values. */
export function useAddressSaving() {
  const dispatch = useAppDispatch();
  const close = useClose();
  const [hasFailed, setHasFailed] = useState(false);
  const reason = useAppSelector(selectAddressesErrorMessage);

  // After this form, the list of addresses would show the error again.
  useEffect(
    () => (hasFailed ? () => void dispatch(clearAddressesError()) : undefined),
    [hasFailed, dispatch],
  );

  async function save(change: ReturnType<typeof addAddress | typeof updateAddress>) {
    setHasFailed(false);
    const { meta } = await dispatch(change);
    if (meta.requestStatus === 'fulfilled') close();
    else setHasFailed(true);
  }
  return {
    save,
    isPending: useAppSelector(selectIsPendingAddresses),
    errorMessage: hasFailed ? reason : '',
  };
}
