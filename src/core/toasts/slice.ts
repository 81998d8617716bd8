import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { UIMessages } from '@/core/constants/messages';
import { shopperChanged } from '@/core/store/shopper';
import type { AppDispatch, RootState } from '@/core/store/state';
import { uuid } from '@/platform/random';

export type ToastIconName = 'alert' | 'heart' | 'info' | 'success' | 'celebrate';

export interface ToastRecord {
  id: string;
  message: string;
  icon?: ToastIconName;
  actionLabel?: string;
  actionCallback?: () => void;
  backgroundColor?: string;
}

interface ToastsState {
  /** In the order of arrival; the first one is shown. */
  toasts: ToastRecord[];
  /** When the first one came on the screen, in milliseconds since 1970. */
  shownSince: number;
}

const initialState: ToastsState = { toasts: [], shownSince: 0 };

/** In milliseconds. A button that is pressed sooner was no answer to the toast. */
const GLANCE = 500;

function setQueue(state: ToastsState, toasts: ToastRecord[]) {
  if (toasts[0]?.id !== state.toasts[0]?.id) state.shownSince = Date.now();
  state.toasts = toasts;
}

const slice = createSlice({
  name: 'toasts',
  initialState,
  reducers: {
    /** A toast with an id of its own is queued once at a time. */
    addToast: {
      prepare: (toast: Omit<ToastRecord, 'id'> & { id?: string }) => ({
        payload: { ...toast, id: toast.id || uuid() },
      }),
      reducer(state, { payload }: PayloadAction<ToastRecord>) {
        const isQueued = state.toasts.some(({ id }) => id === payload.id);
        if (!isQueued) setQueue(state, [...state.toasts, payload]);
      },
    },
    removeToast(state) {
      setQueue(state, state.toasts.slice(1));
    },
    clearAllToasts: () => initialState,
    /**
     * Clears the failure that the shopper has seen. Others wait for their turn, and those that come with
     * an action, such as "Login", stay.
     */
    clearSeenFailure(state) {
      const seen = state.toasts[0]?.message;
      if (Date.now() - state.shownSince < GLANCE) return;
      const isOver = ({ icon, actionCallback, message }: ToastRecord) =>
        icon === 'alert' && !actionCallback && message === seen;
      setQueue(
        state,
        state.toasts.filter((toast) => !isOver(toast)),
      );
    },
  },
  extraReducers: (builder) =>
    // What was offered to one shopper is not the next one's to do.
    builder.addCase(shopperChanged, (state) => {
      setQueue(
        state,
        state.toasts.filter(({ actionCallback }) => !actionCallback),
      );
    }),
});

export const { addToast, removeToast, clearAllToasts, clearSeenFailure } = slice.actions;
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

export const selectToastShownSince = (state: RootState) => state.toasts.shownSince;

export const selectToastId = (state: RootState) => selectToast(state)?.id ?? null;

/** Removes the toast if it is still the shown one; says whether it was. */
export const leaveToast =
  (id: string | null) =>
  (dispatch: AppDispatch, getState: () => RootState): boolean => {
    const isShown = id !== null && selectToastId(getState()) === id;
    if (isShown) dispatch(removeToast());
    return isShown;
  };
