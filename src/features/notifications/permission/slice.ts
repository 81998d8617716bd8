/*
 * Keeps the last known notification permission in the store. The slice has no actions of its own:
 * it changes only when the operation `getNotificationPermissions` is fulfilled, and that result
 * replaces the status.
 */
import { createSlice } from '@reduxjs/toolkit';
import { reactions } from '@/core/store/reactions';
import type { PermissionStatus } from '@/platform/notificationPermission';
import { getNotificationPermissions } from './operations';

interface NotificationsState {
  /**
   * Null until a first result arrives, so null doesn't mean a refusal.
   */
  status: PermissionStatus | null;
}

declare module '@/core/store/state' {
  interface RootState {
    notifications: NotificationsState;
  }
}

export const notificationsReducer = createSlice({
  name: 'notifications',
  initialState: { status: null } as NotificationsState,
  reducers: {},
  extraReducers: reactions((on) => {
    on(getNotificationPermissions).fulfilled((state, status) => {
      state.status = status;
    });
  }),
}).reducer;
