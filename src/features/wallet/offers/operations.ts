import { selectIsEmployee } from '@/api/account/selectors';
import { waitForAccountCustomer } from '@/api/auth/waiting';
import {
  HttpRequestUtility,
  handleErrorResponse,
  requestAction,
  responseToModels,
} from '@/api/http/request';
import { API_PATHS } from '@/api/paths';
import { EnvironmentConfig } from '@/core/config/environment';
import { operation } from '@/core/store/operation';
import { getOffersContent } from '@/features/content/operations';
import { AccountOffersModel } from './models';

export const getAccountOffers = operation('getAccountOffers', () =>
  requestAction(
    HttpRequestUtility.get(`${EnvironmentConfig.ZOVODAREZA_BASEURL}${API_PATHS.accountOffers}`),
    responseToModels<AccountOffersModel[]>(AccountOffersModel, false),
    handleErrorResponse,
  ),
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
