import { createSlice, isAsyncThunkAction, type PayloadAction } from '@reduxjs/toolkit';
import { uuid } from '@/platform/random';
import { UIMessages } from '../constants/messages';
import { isInDoubt } from '../store/operationMeta';
import { onShopperForgotten } from '../store/shopper';
import type { AppDispatch, RootState } from '../store/state';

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
  /** Oldest first. Only the first one is on the screen. */
  toasts: ToastRecord[];
  /** When the current toast appeared, in milliseconds since 1970. */
  shownSince: number;
}

const initialState: ToastsState = { toasts: [], shownSince: 0 };

/** In milliseconds. A shopper who presses a button sooner can't have read the toast yet. */
const MIN_READING_TIME = 500;

function setQueue(state: ToastsState, toasts: ToastRecord[]) {
  if (toasts[0]?.id !== state.toasts[0]?.id) state.shownSince = Date.now();
  state.toasts = toasts;
}

const slice = createSlice({
  name: 'toasts',
  initialState,
  reducers: {
    /** Ignores a toast if one with the same id is already in the queue. */
    addToast: {
      prepare: (toast: Omit<ToastRecord, 'id'> & { id?: string }) => ({
        payload: { ...toast, id: toast.id || uuid() },
      }),
      reducer(state, { payload }: PayloadAction<ToastRecord>) {
        const isQueued = state.toasts.some(({ id }) => id === payload.id);
        if (!isQueued) setQueue(state, [...state.toasts, payload]);
      },
    },
    /** Without an id, removes the toast that is on the screen. */
    removeToast(state, { payload = state.toasts[0]?.id }: PayloadAction<string | undefined>) {
      setQueue(
        state,
        state.toasts.filter(({ id }) => id !== payload),
      );
    },
    clearAllToasts: () => initialState,
    /**
     * Removes the error that is on the screen, and any others with the same message. Toasts with an
     * action, such as "Login", stay.
     */
    clearSeenFailure(state) {
      const seen = state.toasts[0]?.message;
      if (Date.now() - state.shownSince < MIN_READING_TIME) return;
      const isOver = ({ icon, actionCallback, message }: ToastRecord) =>
        icon === 'alert' && !actionCallback && message === seen;
      setQueue(
        state,
        state.toasts.filter((toast) => !isOver(toast)),
      );
    },
  },
  extraReducers(builder) {
    onShopperForgotten(builder, {
      // The actions of these toasts were meant for the previous shopper.
      customer: (state) =>
        setQueue(
          state,
          state.toasts.filter(({ actionCallback }) => !actionCallback),
        ),
    });
    builder
      .addMatcher(isInDoubt, (state, { payload: message, meta: { requestId: id } }) => {
        if (message) setQueue(state, [...state.toasts, { id, message, icon: 'info' }]);
      })
      // The doubt ends with the operation.
      .addMatcher(isAsyncThunkAction, (state, { meta }) => {
        const others = state.toasts.filter(({ id }) => id !== meta.requestId);
        if (others.length < state.toasts.length) setQueue(state, others);
      });
  },
});

export const { addToast, removeToast, clearAllToasts, clearSeenFailure } = slice.actions;
export const toastsReducer = slice.reducer;

/** An error toast. Without a message, it only says that something went wrong. */
export const failureToast = (message: string = UIMessages.GENERIC_ERROR) =>
  addToast({ message, icon: 'alert' });

export const successToast = (message: string) => addToast({ message, icon: 'success' });

declare module '../store/state' {
  interface RootState {
    toasts: ToastsState;
  }
}

export const selectToast = (state: RootState) => state.toasts.toasts[0] ?? null;

export const selectToastShownSince = (state: RootState) => state.toasts.shownSince;

export const selectToastId = (state: RootState) => selectToast(state)?.id ?? null;

/** Removes a toast, even if it isn't on the screen yet. Returns whether it was still there. */
export const dismissToast =
  (id: string | null) =>
  (dispatch: AppDispatch, getState: () => RootState): boolean => {
    const isThere = getState().toasts.toasts.some((toast) => toast.id === id);
    if (id !== null && isThere) dispatch(removeToast(id));
    return isThere;
  };
