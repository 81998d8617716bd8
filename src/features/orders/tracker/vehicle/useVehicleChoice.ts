import { useState } from 'react';
import { setAccountCurbsideVehicle } from '@/api/account/operations';
import { selectCurbsideVehicle, selectCurbsideVehicleIsPending } from '@/api/account/selectors';
import { UIMessages } from '@/core/constants/messages';
import { useAppDispatch, useAppSelector, useParametricSelector } from '@/core/store/hooks';
import { addToast } from '@/core/toasts/slice';
import { setOrderCurbsideVehicle } from '../../operations';

/** The car that the store looks for. It begins with the one that is known. */
export function useVehicleChoice(orderNumber: string) {
  const dispatch = useAppDispatch();
  const known = useParametricSelector(selectCurbsideVehicle, orderNumber);
  const isPending = useAppSelector(selectCurbsideVehicleIsPending);
  const [type, setType] = useState(known?.type ?? '');
  const [color, setColor] = useState(known?.color ?? '');
  const [isKept, setIsKept] = useState(true);

  /** Whether the store knows the car now. */
  async function save(): Promise<boolean> {
    const change = await dispatch(setOrderCurbsideVehicle({ orderNumber, type, color }));
    const isDone = setOrderCurbsideVehicle.fulfilled.match(change);
    if (!isDone) dispatch(addToast({ message: UIMessages.GENERIC_ERROR, icon: 'alert' }));
    if (isKept) await dispatch(setAccountCurbsideVehicle({ type, color }));
    return isDone;
  }
  return { type, setType, color, setColor, isKept, setIsKept, isPending, save };
}
export type VehicleChoice = ReturnType<typeof useVehicleChoice>;
