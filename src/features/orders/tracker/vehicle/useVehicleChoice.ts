import { useState } from 'react';
import { setAccountCurbsideVehicle } from '@/api/account/operations';
import { selectCurbsideVehicle, selectCurbsideVehicleIsPending } from '@/api/account/selectors';
import { useAppDispatch, useAppSelector, useParametricSelector } from '@/core/store/hooks';
import { useLoadingIndicatorDelay } from '@/ui/loaders/useLoadingIndicatorDelay';
import { CustomerStatus } from '../../models';
import { setOrderCurbsideVehicle, setOrderPickupStatus } from '../../operations';

/** The car that the store looks for. It begins with the one that is known. */
export function useVehicleChoice(orderNumber: string) {
  const dispatch = useAppDispatch();
  const known = useParametricSelector(selectCurbsideVehicle, orderNumber);
  const [type, setType] = useState(known?.type ?? '');
  const [color, setColor] = useState(known?.color ?? '');
  const [isKept, setIsKept] = useState(true);
  const [isSaving, setIsSaving] = useState(false);
  const isSlow = useLoadingIndicatorDelay(useAppSelector(selectCurbsideVehicleIsPending));

  /** Who has described the car is on the way: the store hears of that, too, unless it knows. */
  async function tellStore(): Promise<boolean> {
    const change = await dispatch(setOrderCurbsideVehicle({ orderNumber, type, color }));
    if (!setOrderCurbsideVehicle.fulfilled.match(change)) return false;
    if (change.payload?.pickupInformation.customerStatus) return true;
    const status = CustomerStatus.ON_THE_WAY;
    const start = await dispatch(setOrderPickupStatus({ orderNumber, status }));
    return setOrderPickupStatus.fulfilled.match(start);
  }

  /** Whether the store knows now which car comes. */
  async function save(): Promise<boolean> {
    setIsSaving(true);
    const isTold = await tellStore();
    if (isKept) await dispatch(setAccountCurbsideVehicle({ type, color }));
    setIsSaving(false);
    return isTold;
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
