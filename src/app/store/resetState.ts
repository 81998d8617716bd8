import { createAction } from '@reduxjs/toolkit';

/** Puts every slice back to its first state. */
export const resetState = createAction('app/resetState');
