import { emailAuthCustomer } from '@/api/auth/operations';
import { dispatch } from '@/core/store/store';
import { PASSWORD } from '../../sandbox/accounts';

/** The customers that every sandbox begins with; `sandbox/accounts.ts` says more of each. */
export const CUSTOMERS = {
  new: 'nora.newell@quorvel.example',
  cardHolder: 'casey.cardwell@quorvel.example',
  employee: 'emery.ellis@quorvel.example',
  locked: 'lane.lockhart@quorvel.example',
  unverified: 'uma.underhill@quorvel.example',
  passwordReset: 'reese.renfro@quorvel.example',
};

/** Signs a customer of the sandbox in, in the store that the test made last; else rejects. */
export const signIn = (email = CUSTOMERS.cardHolder, password = PASSWORD) =>
  dispatch(emailAuthCustomer({ payload: { email, password } })).unwrap();
