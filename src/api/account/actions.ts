import { createAction } from '@reduxjs/toolkit';

/** Asks the shopper to verify their email address. */
export const setVerificationMessage = createAction('account/setVerificationMessage');
