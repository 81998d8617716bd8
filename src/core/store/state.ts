import type { ThunkDispatch, UnknownAction } from '@reduxjs/toolkit';

/**
 * The state of the whole app. Each slice adds its own entry beside its definition:
 *
 *   declare module '@/core/store/state' {
 *     interface RootState { cart: CartState }
 *   }
 */
// biome-ignore lint/suspicious/noEmptyInterface: the slices fill it
export interface RootState {}

/** What the lower floors are handed when the store is made; each adds its entry as above. */
// biome-ignore lint/suspicious/noEmptyInterface: the session floor fills it
export interface StoreServices {}

export type AppDispatch = ThunkDispatch<RootState, StoreServices, UnknownAction>;
