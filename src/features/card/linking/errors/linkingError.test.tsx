/*
 * Checks the wallet's error sheet at two points: the message without a connection, and the page
 * that follows a takeover. The first test puts a rejected action into the store by hand. The
 * second runs the real operations against the sandbox, after changing its bank and account
 * records, and then compares the bank's record and the current route.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { UIMessages } from '@/core/constants/messages';
import { NO_MESSAGE } from '@/core/errors/reason';
import { HttpErrorResponseModel } from '@/core/errors/requestError';
import { RemoteConfigDefaults } from '@/core/remote-config/defaults';
import { setConfig } from '@/core/remote-config/slice';
import { RootStackScreens } from '@/core/routes';
import { testApp } from '@/testing/app';
import { drawFor } from '@/testing/customer';
import { NORA } from '@/testing/linkForms';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens, navigation, ParamsPage } from '@/testing/screens';
import { signIn } from '@/testing/session';
import { accounts } from '../../../../../sandbox/accounts';
import { bank } from '../../../../../sandbox/bank/bank';
import { linkCustomerWithCardAccount } from '../operations';
import { WalletLandingScreenLinkingError } from './WalletLandingScreenLinkingError';

const sandbox = testSandbox();

test('says that there is no connection, even if the content couldn’t load either', async () => {
  // Nine drops, so that repeated attempts to load the content fail as well.
  sandbox().trouble({ path: '/amplience/*', drop: 'request', times: 9 });
  const payload = { date: '', firstName: '', lastFourOfCard: '', lastFourOfSSN: '', lastName: '' };
  // The form goes in with the argument of the operation, and the error model as the rejected
  // payload. No request for linking is sent.
  const failed = linkCustomerWithCardAccount.rejected(
    null,
    '',
    { payload },
    HttpErrorResponseModel({ message: NO_MESSAGE }),
    {},
  );
  await drawFor({}, <WalletLandingScreenLinkingError payload={payload} />, async (store) =>
    store.dispatch(failed),
  );
  expect(screen.getByText(UIMessages.NO_CONNECTION)).toBeTruthy();
  expect(screen.getByRole('button', { name: 'Try Again' })).toBeTruthy();
});

/**
 * Uses the same form as the failed attempt below, because the takeover sends what it gets as
 * `payload`.
 */
const Wallet = () => <WalletLandingScreenLinkingError payload={NORA} />;

// With rewards off, the link flow opens to offer them. With rewards on, there is nothing left to
// ask and the wallet stays in front.
test.each([
  ['off', RootStackScreens.VISA_LINK],
  ['on', 'Wallet'],
])(
  'offers digital rewards after taking over a card only if they are off: %s',
  async (position, page) => {
    const { world } = sandbox();
    // The card must belong to somebody else first, or linking would succeed and there would be no
    // error to show.
    const nora = bank(world).find(({ firstName }) => firstName === 'Nora');
    Object.assign(nora ?? {}, { linkedTo: 'nora.newell' });
    const harper = accounts(world).get('harper.hollis')?.record;
    Object.assign(harper ?? {}, { eGiftCardRewardsEnabled: position === 'on' });
    const { store, rest } = testApp();
    // With this flag on, both rows would open the link flow for the security prompt, and the
    // rewards would make no difference.
    const enhancedSecuritySettingsEnabled = false;
    store.dispatch(setConfig({ ...RemoteConfigDefaults, enhancedSecuritySettingsEnabled }));
    await signIn('harper.hollis@quorvel.example');
    // Expected to be refused. This puts the error into the store, without which the sheet draws
    // nothing.
    await store.dispatch(linkCustomerWithCardAccount({ payload: NORA }));
    drawScreens(store, { Wallet, [RootStackScreens.VISA_LINK]: ParamsPage });
    await act(rest);
    fireEvent.click(screen.getByRole('button', { name: 'Link this Account instead' }));
    // The next button is disabled until its text has loaded.
    await act(rest);
    fireEvent.click(screen.getByRole('button', { name: 'Confirm' }));
    await act(rest);
    // `nora` is the sandbox's own record, so the takeover shows here without another lookup.
    expect(nora?.linkedTo).toBe('harper.hollis');
    expect(navigation.getCurrentRoute()?.name).toBe(page);
  },
);
