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

export type AppDispatch = ThunkDispatch<RootState, StoreServices, UnknownAction>;
