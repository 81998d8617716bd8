import { act, fireEvent, render, screen } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { beforeAll, expect, test } from 'vitest';
import { getAccountInfo } from '@/api/account/operations';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { CUSTOMERS, signIn } from '@/testing/session';
import { shortenWaits } from '@/testing/shortWaits';
import { accounts } from '../../sandbox/accounts';
import { fetchScreens } from './navigation/later';
import { RootStack } from './navigation/RootStack';

const PHONE = {
  frame: { x: 0, y: 0, width: 412, height: 892 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};

shortenWaits();
const sandbox = testSandbox();
// A busy machine takes its time to read them all.
beforeAll(fetchScreens, 120_000);

/** The navigators hide the pages that are covered. */
const isInFront = (element: Element) => !element.closest('[aria-hidden=true], .r-display-krxsd3');

const inFront = (words: string | RegExp) =>
  [...screen.queryAllByText(words), ...screen.queryAllByLabelText(words)].filter(isInFront);

const CARD = ['Wallet', 'quorvel® visa® •••• 3307'];

interface Row {
  page: string;
  /** The buttons that lead there. */
  way: (string | RegExp)[];
  /** The request that fails. */
  path: string;
  /** Texts that are only right once the request is answered. */
  claims: (string | RegExp)[];
}

const ROWS: Row[] = [
  {
    page: 'The card',
    way: CARD,
    path: '/v5/quorvel-cards/card-3307/payments',
    claims: ['Scheduled Payments (0)', 'Make a Payment', 'Setup AutoPay'],
  },
  {
    page: 'The card',
    way: CARD,
    path: '/v5/quorvel-cards/card-3307/automatic-payment-configuration',
    claims: ['OFF', 'Scheduled Payments (0)', 'Make a Payment', 'Setup AutoPay'],
  },
];

test.each(ROWS)('$page claims nothing after $path has failed, and can try again', async (row) => {
  const { store, rest } = testApp();
  // Else the wallet begins with a question.
  const account = accounts(sandbox().world).get('casey.cardwell');
  Object.assign(account?.record ?? {}, { enhancedSecurityStatus: 0 });
  const settle = () => act(rest);
  await signIn(CUSTOMERS.cardHolder);
  await store.dispatch(getAccountInfo());
  await rest();
  sandbox().trouble({ path: row.path, status: 500, times: 99 });
  render(
    <SafeAreaProvider initialMetrics={PHONE}>
      <Provider store={store}>
        <RootStack onboardingStatus="complete" />
      </Provider>
    </SafeAreaProvider>,
  );
  await settle();
  for (const step of row.way) {
    const [target] = inFront(step);
    if (!target) throw new Error(`Nothing in front reads ${step}`);
    fireEvent.click(target);
    await settle();
  }
  for (const words of row.claims) expect(inFront(words), String(words)).toEqual([]);

  sandbox().clearTrouble();
  const [again] = inFront(/^Try Again\??$/);
  if (!again) throw new Error('There is no way to try again');
  fireEvent.click(again);
  await settle();
  for (const words of row.claims) expect(inFront(words), String(words)).not.toEqual([]);
});
