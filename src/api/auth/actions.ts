import { createAction } from '@reduxjs/toolkit';
import type { AuthModel } from './models';

/** Stores what the app needs to know about the session. Null if it has ended. */
export const updateAuth = createAction<Partial<AuthModel> | null | undefined>('auth/updateAuth');
