/*
 * Keeps interface state that screens share in four small slices. Each reducer overwrites a field
 * with its payload, so the last dispatch wins and no history is kept. The augmentation at the end
 * declares the state in `RootState`, and the store must register the exported reducers under the
 * same keys for selectors to find it.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

interface ScreenState {
  /** The name of the current route. */
  screen: string | null;
  /** Whether to show the biometric sign-in sheet. */
  showBioAuthScreen: boolean;
}

const screenState: ScreenState = { screen: null, showBioAuthScreen: false };

const screen = createSlice({
  name: 'screen',
  initialState: screenState,
  reducers: {
    setScreen(state, { payload }: PayloadAction<string>) {
      state.screen = payload;
    },
    showBioAuthScreen(state, { payload }: PayloadAction<boolean>) {
      state.showBioAuthScreen = payload;
    },
  },
});

const menu = createSlice({
  name: 'menu',
  initialState: { isOpen: false },
  reducers: {
    setMenuStatus(state, { payload }: PayloadAction<boolean>) {
      state.isOpen = payload;
    },
  },
});

const disableScroll = createSlice({
  name: 'disableScroll',
  initialState: { disableScroll: false },
  reducers: {
    setDisableScroll(state, { payload }: PayloadAction<boolean>) {
      state.disableScroll = payload;
    },
  },
});

interface Toggle {
  id: string;
  toggleState: boolean;
}

/**
 * The annotation gives the empty array its element type, which `RootState` picks up through
 * `typeof`.
 */
const toggleState: { globalToggles: Toggle[] } = { globalToggles: [] };

const toggle = createSlice({
  name: 'toggle',
  initialState: toggleState,
  reducers: {
    /** Only the toggle that changed last is stored. */
    setToggleStatus(state, { payload }: PayloadAction<Toggle>) {
      // Replaces the list instead of adding to it: after `a` and then `b`, only `b` is left. A
      // toggle that is missing from the list isn't necessarily off.
      state.globalToggles = [payload];
    },
  },
});

export const { setScreen, showBioAuthScreen } = screen.actions;
export const { setMenuStatus } = menu.actions;
export const { setDisableScroll } = disableScroll.actions;
export const { setToggleStatus } = toggle.actions;

export const screenReducer = screen.reducer;
export const menuReducer = menu.reducer;
export const disableScrollReducer = disableScroll.reducer;
export const toggleReducer = toggle.reducer;

declare module '../store/state' {
  interface RootState {
    screen: ScreenState;
    menu: { isOpen: boolean };
    disableScroll: { disableScroll: boolean };
    toggle: typeof toggleState;
  }
}
