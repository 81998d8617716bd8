import { waitForAuth } from '@/api/auth/waiting';
import { askAgain, outcomeOf } from '@/api/http/lostAnswer';
import { AppAnalytics } from '@/core/reports/analytics';
import { logNonFatal, logUserId } from '@/core/reports/crashLogger';
import { notify, type OperationTools, operation, type Request } from '@/core/store/operation';
import type { RootState } from '@/core/store/state';
import { failureToast } from '@/core/toasts/slice';
import { Marketing } from '@/platform/marketing';
import { AccountApi, IN_ACCOUNT, isProfileOf, type ProfileForm } from './api';
import { type AccountModel, type CurbsideVehicleModel, EnhancedSecurity } from './models';
import { selectHasQuorvelPremiereVisa, selectHasQuorvelVisa } from './selectors';

const userProperties = (account: AccountModel, { stores }: RootState) => ({
  digital_rewards_enabled: String(account.eGiftCardRewardsEnabled),
  is_quorvel_employee: String(Boolean(account.employeeNumber)),
  has_quorvel_prem_visa: String(account.hasQuorvelPremiereVisa),
  has_quorvel_visa: String(account.hasQuorvelVisa),
  preferred_store: stores.selectedStoreId || null,
  sscid: account.sscId || '(not set)',
  visa_connected: String(account.hasLinkedAccount),
});

/** Tells the outside services who is shopping. */
async function introduce(
  account: AccountModel,
  { getState, hasLeft, services: { sessionFollowUps } }: OperationTools,
): Promise<void> {
  const { email, firstName, lastName, sscId } = account;
  Marketing.setProfile({
    ...(email && { email }),
    ...(firstName && { firstName }),
    ...(lastName && { lastName }),
  });
  if (sscId) {
    logUserId(sscId);
    Marketing.setExternalId(sscId);
    await sessionFollowUps.afterAccountLoaded({ sscId, email });
    if (hasLeft()) return;
  }
  AppAnalytics.setUserProperties(userProperties(account, getState()));
  Marketing.openedApp();
}

/**
 * Loads the customer's record. Prices, offers and the card depend on it on every page, so one lost
 * answer must not leave the app without it. The services that hear of the customer are not waited for.
 */
export const getAccountInfo = operation(
  'getAccountInfo',
  async (_, tools) => {
    // A page can be open before the session of the last run is renewed.
    await waitForAuth(tools.getState);
    const result = await askAgain(AccountApi.getAccountInfo);
    if (result.data && !tools.hasLeft()) {
      introduce(result.data, tools).catch((fault) => logNonFatal(fault, 'introduce'));
    }
    return result;
  },
  IN_ACCOUNT,
);

export const accountEditProfile = operation(
  'accountEditProfile',
  (form: ProfileForm) =>
    outcomeOf(AccountApi.accountEditProfile(form), AccountApi.getAccountInfo, (account) =>
      isProfileOf(account, form) ? account : undefined,
    ),
  IN_ACCOUNT,
);

export const checkEGiftCardRewardsEnabledOnAccount = operation(
  'checkEGiftCardRewardsEnabledOnAccount',
  () => AccountApi.getAccountInfo(),
  IN_ACCOUNT,
);

export const setAccountCurbsideVehicle = operation(
  'setAccountCurbsideVehicle',
  (vehicle: CurbsideVehicleModel) => AccountApi.setAccountCurbsideVehicle(vehicle),
  IN_ACCOUNT,
);

/** The server takes both card flags at once, so the other one is sent as it stands. */
export const setAccountHasQuorvelVisa = operation(
  'setAccountHasQuorvelVisa',
  (hasQuorvelVisa: boolean, { getState }) =>
    AccountApi.setAccountHasQuorvelVisa({
      hasQuorvelVisa,
      hasQuorvelPremiereVisa: selectHasQuorvelPremiereVisa(getState()),
    }),
);

export const setAccountHasQuorvelPremiereVisa = operation(
  'setAccountHasQuorvelPremiereVisa',
  (hasQuorvelPremiereVisa: boolean, { getState }) =>
    AccountApi.setAccountHasQuorvelVisa({
      hasQuorvelVisa: selectHasQuorvelVisa(getState()),
      hasQuorvelPremiereVisa,
    }),
);

/** Repeated if it fails: the bank has linked or unlinked the card already. */
export const setAccountHasLinkedAccount = operation(
  'setAccountHasLinkedAccount',
  (hasLinkedAccount: boolean) =>
    askAgain(() => AccountApi.setAccountHasLinkedAccount(hasLinkedAccount)),
);

export const setAccountEGiftCardRewardsEnabled = operation(
  'setAccountEGiftCardRewardsEnabled',
  async ({ payload, onSuccess }: Request<boolean>, { dispatch }) => {
    const result = await outcomeOf(
      AccountApi.setAccountEGiftCardRewardsEnabled(payload),
      AccountApi.getAccountInfo,
      (account) => (account.eGiftCardRewardsEnabled === payload ? account : undefined),
    );
    if (result.error) {
      const message =
        'There was an error activating digital rewards, please try again or contact us';
      dispatch(failureToast(message));
    } else {
      notify(onSuccess);
    }
    return result;
  },
  IN_ACCOUNT,
);

export const setAppReviewPromptDate = operation('setAppReviewPromptDate', (answer: string) =>
  AccountApi.setAppReviewPromptDate(answer),
);

export const setWalletEnhancedSecurity = operation(
  'setWalletEnhancedSecurity',
  async (
    { payload = false, onSuccess, onError }: Partial<Request<boolean, [string], [string]>>,
    { dispatch },
  ) => {
    const action = `action: ${payload}`;
    const status = payload ? EnhancedSecurity.ON : EnhancedSecurity.OFF;
    const result = await outcomeOf<unknown, AccountModel>(
      AccountApi.setWalletEnhancedSecurity(payload),
      AccountApi.getAccountInfo,
      (account) => (account.enhancedSecurityStatus === status ? account : undefined),
    );
    if (result.error) {
      notify(onError, action);
      return result;
    }
    dispatch(getAccountInfo());
    notify(onSuccess, action);
    return result;
  },
);
