import { selectIsEmployee } from '@/api/account/selectors';
import { waitForAccountCustomer } from '@/api/auth/waiting';
import { AS_SENT, mobileApi, modelsOf } from '@/api/http/service';
import { API_PATHS } from '@/api/paths';
import { operation } from '@/core/store/operation';
import { getOffersContent } from '@/features/content/documents/operations';
import { AccountOffersModel } from './models';

export const getAccountOffers = operation('getAccountOffers', () =>
  modelsOf(mobileApi.get(API_PATHS.accountOffers), AccountOffersModel, AS_SENT),
);

/** The customer's offers and their content. Employees have none. */
export const getOffersData = operation(
  'getOffersData',
  async (_: undefined, { dispatch, getState }) => {
    await waitForAccountCustomer(getState);
    const state = getState();
    if (state.account.customer && !selectIsEmployee(state)) {
      const { payload: offers } = await dispatch(getAccountOffers());
      const keys = Array.isArray(offers) ? offers.map(({ key }) => key) : [];
      if (keys.length > 0) dispatch(getOffersContent({ payload: keys }));
    }
    return { data: undefined };
  },
);
