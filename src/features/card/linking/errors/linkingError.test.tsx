import { screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { UIMessages } from '@/core/constants/messages';
import { NO_MESSAGE } from '@/core/errors/reason';
import { HttpErrorResponseModel } from '@/core/errors/requestError';
import { drawFor } from '@/testing/customer';
import { testSandbox } from '@/testing/sandbox';
import { linkCustomerWithCardAccount } from '../operations';
import { WalletLandingScreenLinkingError } from './WalletLandingScreenLinkingError';

const sandbox = testSandbox();

test('says that there is no connection, even if the content couldn’t load either', async () => {
  sandbox().trouble({ path: '/amplience/*', drop: 'request', times: 9 });
  const payload = { date: '', firstName: '', lastFourOfCard: '', lastFourOfSSN: '', lastName: '' };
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
