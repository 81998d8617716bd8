/*
 * Keeps the votes and reports that a shopper has made, as a list of actions for each id. The
 * reducer adds an action to the list, and the selector tells whether it is there. The whole record
 * goes back to empty when the shopper is forgotten.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { own } from '@/core/records/own';
import { onShopperForgotten } from '@/core/store/shopper';
import type { RootState } from '@/core/store/state';

export type TurnToAction = 'upVote' | 'downVote' | 'flag';

interface Interaction {
  id: number | string;
  action: TurnToAction;
}

/** The shopper's votes and reports, by the id of a question, answer or review. */
interface TurnToInteractionsState {
  entities: Record<string, TurnToAction[]>;
}

const initialState: TurnToInteractionsState = { entities: {} };

/**
 * A flag has no opposite, so adding one removes nothing.
 */
const OPPOSITE: Partial<Record<TurnToAction, TurnToAction>> = {
  upVote: 'downVote',
  downVote: 'upVote',
};

const slice = createSlice({
  name: 'turnToInteractions',
  initialState,
  reducers: {
    // Repeating an action changes nothing. With ['flag', 'upVote'] stored, a downVote drops the
    // upVote and gives ['flag', 'downVote'].
    setTurnToInteraction({ entities }, { payload: { id, action } }: PayloadAction<Interaction>) {
      const taken = own(entities, String(id)) ?? [];
      if (taken.includes(action)) return;
      entities[id] = [...taken.filter((one) => one !== OPPOSITE[action]), action];
    },
  },
  extraReducers: (builder) => onShopperForgotten(builder, { userState: () => initialState }),
});

export const { setTurnToInteraction } = slice.actions;
export const turnToInteractionsReducer = slice.reducer;

export const selectHasTakenAction = (
  { turnToInteractions }: RootState,
  { id, action }: Interaction,
): boolean => own(turnToInteractions.entities, String(id))?.includes(action) ?? false;

declare module '@/core/store/state' {
  interface RootState {
    turnToInteractions: TurnToInteractionsState;
  }
}
