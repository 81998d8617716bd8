/*
 * Derives the car for an order from the store, and tells whether a request that could still change
 * it is running.
 */
import { createSelector } from '@reduxjs/toolkit';
import { selectAccountInfo } from '@/api/account/selectors';
import { own } from '@/core/records/own';
import type { RootState } from '@/core/store/state';

/** The vehicle for an order. Color and type each come from the first source that knows them. */
export const selectCurbsideVehicle = createSelector(
  (state: RootState, orderNumber: string) =>
    own(state.orders.orderDetails, orderNumber)?.pickupInformation?.vehicle,
  (state: RootState, orderNumber: string) => own(state.orders.orderCurbsideVehicle, orderNumber),
  (state: RootState) => selectAccountInfo(state)?.curbsideVehicle,
  (...vehicles) => {
    // The order of the inputs above sets the priority: the order, this phone, the account. Red
    // without a type and a Blue Truck give a Red Truck.
    const color = vehicles.find((vehicle) => vehicle?.color)?.color;
    const type = vehicles.find((vehicle) => vehicle?.type)?.type;
    // Half a vehicle counts as none, so callers get both values or null.
    return color && type ? { color, type } : null;
  },
);

export const selectCurbsideVehicleIsPending = ({ account, orders }: RootState) =>
  account.isPending || orders.isPendingOrder || orders.isPendingCurbsideVehicle;
