import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { UIMessages } from '@/core/constants/messages';
import { shopperChanged } from '@/core/store/shopper';
import type { AppDispatch, RootState } from '@/core/store/state';
import { uuid } from '@/platform/random';

export type ToastIconName = 'alert' | 'heart' | 'info' | 'success' | 'celebrate';

export interface ToastRecord {
  id: string;
  /** In milliseconds since 1970. */
  addedAt: number;
  message: string;
  icon?: ToastIconName;
  actionLabel?: string;
  actionCallback?: () => void;
  backgroundColor?: string;
}

interface ToastsState {
  /** In the order of arrival; the first one is shown. */
  toasts: ToastRecord[];
}

const initialState: ToastsState = { toasts: [] };

const slice = createSlice({
  name: 'toasts',
  initialState,
  reducers: {
    /** A toast with an id of its own is queued once at a time. */
    addToast: {
      prepare: (toast: Omit<ToastRecord, 'id' | 'addedAt'> & { id?: string }) => ({
        payload: { ...toast, id: toast.id || uuid(), addedAt: Date.now() },
      }),
      reducer({ toasts }, { payload }: PayloadAction<ToastRecord>) {
        if (!toasts.some(({ id }) => id === payload.id)) toasts.push(payload);
      },
    },
    removeToast({ toasts }) {
      toasts.shift();
    },
    clearAllToasts: () => initialState,
    /** Keeps failures that come with an action, such as "Login". */
    clearFailures({ toasts }) {
      return { toasts: toasts.filter((toast) => toast.icon !== 'alert' || toast.actionCallback) };
    },
  },
  extraReducers: (builder) =>
    // What was offered to one shopper is not the next one's to do.
    builder.addCase(shopperChanged, ({ toasts }) => ({
      toasts: toasts.filter(({ actionCallback }) => !actionCallback),
    })),
});

export const { addToast, removeToast, clearAllToasts, clearFailures } = slice.actions;
export const toastsReducer = slice.reducer;

/** Tells the shopper that something has failed, and why if that is known. */
export const failureToast = (message: string = UIMessages.GENERIC_ERROR) =>
  addToast({ message, icon: 'alert' });

export const successToast = (message: string) => addToast({ message, icon: 'success' });

declare module '@/core/store/state' {
  interface RootState {
    toasts: ToastsState;
  }
}

export const selectToast = (state: RootState) => state.toasts.toasts[0] ?? null;

export const selectToastId = (state: RootState) => selectToast(state)?.id ?? null;

/** Removes the toast if it is still the shown one; says whether it was. */
export const leaveToast =
  (id: string | null) =>
  (dispatch: AppDispatch, getState: () => RootState): boolean => {
    const isShown = id !== null && selectToastId(getState()) === id;
    if (isShown) dispatch(removeToast());
    return isShown;
  };
