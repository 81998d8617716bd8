import { useState } from 'react';
import { setAccountCurbsideVehicle } from '@/api/account/operations';
import { useAppDispatch, useAppSelector, useParametricSelector } from '@/core/store/hooks';
import { whenInDoubt } from '@/core/store/operation';
import { watchShopper } from '@/core/store/shopperChange';
import { useLoadingIndicatorDelay } from '@/ui/loaders/useLoadingIndicatorDelay';
import { CustomerStatus } from '../../models';
import { setOrderCurbsideVehicle, setOrderPickupStatus } from '../../operations';
import { selectCurbsideVehicle, selectCurbsideVehicleIsPending } from './selectors';

/** The type and color of the shopper's car. Starts with the saved one. */
export function useVehicleChoice(orderNumber: string) {
  const dispatch = useAppDispatch();
  const known = useParametricSelector(selectCurbsideVehicle, orderNumber);
  const [type, setType] = useState(known?.type ?? '');
  const [color, setColor] = useState(known?.color ?? '');
  const [isKept, setIsKept] = useState(true);
  const [isSaving, setIsSaving] = useState(false);
  const isSlow = useLoadingIndicatorDelay(useAppSelector(selectCurbsideVehicleIsPending));

  const allowRetry = () => setIsSaving(false);

  /**
   * Sends the car to the store. The shopper is about to leave, so this also reports that they are
   * on their way, unless the store already knows. Resolves to whether both succeeded.
   */
  async function sendToStore(): Promise<boolean> {
    const vehicle = setOrderCurbsideVehicle({ orderNumber, type, color });
    const change = await whenInDoubt(dispatch(vehicle), allowRetry);
    if (!setOrderCurbsideVehicle.fulfilled.match(change)) return false;
    if (change.payload?.pickupInformation.customerStatus) return true;
    const status = setOrderPickupStatus({ orderNumber, status: CustomerStatus.ON_THE_WAY });
    const start = await whenInDoubt(dispatch(status), allowRetry);
    return setOrderPickupStatus.fulfilled.match(start);
  }

  /** Resolves to whether the store knows the car. */
  async function save(): Promise<boolean> {
    const hasLeft = watchShopper();
    setIsSaving(true);
    const isSent = await sendToStore();
    if (isKept && !hasLeft())
      await whenInDoubt(dispatch(setAccountCurbsideVehicle({ type, color })), allowRetry);
    setIsSaving(false);
    return isSent;
  }

  return {
    type,
    setType,
    color,
    setColor,
    isKept,
    setIsKept,
    isPending: isSaving || isSlow,
    save,
  };
}
export type VehicleChoice = ReturnType<typeof useVehicleChoice>;
