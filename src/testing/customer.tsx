import { useRoute } from '@react-navigation/native';
import { act } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { AccountModel } from '@/api/account/models';
import { getAccountInfo } from '@/api/account/operations';
import { updateAuth } from '@/api/auth/actions';
import { ExploreStackScreens } from '@/core/routes';
import type { AppStore } from '@/core/store/store';
import { testApp } from './app';
import { drawScreens } from './screens';

const ProductPage = () => <Text>{`Page of ${JSON.stringify(useRoute().params)}`}</Text>;

/**
 * Renders part of a page for a signed-in customer, and waits until all its requests are done. Links
 * to products open a stand-in for the product page. `asked` returns the operations that the part
 * has started.
 */
export async function drawFor(
  customer: Partial<AccountModel>,
  part: ReactNode,
  prepare?: (store: AppStore) => Promise<unknown>,
) {
  // Only the store knows this customer, so there is no session to renew.
  const { store, started, rest } = testApp({ authenticateUser: async () => true });
  store.dispatch(updateAuth({ accessToken: 'token', userType: 'Customer' }));
  store.dispatch(getAccountInfo.pending('', undefined));
  store.dispatch(getAccountInfo.fulfilled(AccountModel(customer), '', undefined, {}));
  await prepare?.(store);
  const before = started.length;
  drawScreens(store, { Home: () => part, [ExploreStackScreens.PRODUCT]: ProductPage });
  await act(rest);
  return { store, rest, asked: () => started.slice(before) };
}
