import type { ThunkDispatch, UnknownAction } from '@reduxjs/toolkit';

/**
 * The state of the whole app. Each slice adds its own entry beside its definition:
 *
 *   declare module '@/core/store/state' {
 *     interface RootState { cart: CartState }
 *   }
 */
// biome-ignore lint/suspicious/noEmptyInterface: slices add their entries
export interface RootState {}

/**
 * Services that operations can use. They are passed in when the store is created, and each layer
 * declares its own entry, as above.
 */
// biome-ignore lint/suspicious/noEmptyInterface: the session layer adds its entry
export interface StoreServices {}

/**
 * Operations that slices in lower layers react to. These slices can't import an operation, so they
 * use its type string. Each operation adds its own entry beside its definition:
 *
 *   declare module '@/core/store/state' {
 *     interface OperationsByType { [startCheckout.typePrefix]: typeof startCheckout }
 *   }
 */
// biome-ignore lint/suspicious/noEmptyInterface: operations add their entries
export interface OperationsByType {}

export type AppDispatch = ThunkDispatch<RootState, StoreServices, UnknownAction>;
