import { outcomeOf, withRetries } from '@/api/http/lostAnswer';
import { failureToast } from '@/core/messages/toasts';
import { AppAnalytics } from '@/core/reports/analytics';
import { logNonFatal, logUserId } from '@/core/reports/crashLogger';
import { notify, type OperationTools, operation, type Request } from '@/core/store/operation';
import type { RootState } from '@/core/store/state';
import { Marketing } from '@/platform/services/marketing';
import { AccountApi, isProfileOf, type ProfileForm, UPDATES_ACCOUNT } from './api';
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

/** Passes the customer's details to analytics, crash reports and marketing. */
async function identifyCustomer(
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
 * Loads the customer's account. Retries after errors, because prices, offers and the card depend on
 * it all over the app.
 */
export const getAccountInfo = operation(
  'getAccountInfo',
  async (_, tools) => {
    const result = await withRetries(AccountApi.getAccountInfo);
    if (result.data && !tools.hasLeft()) {
      identifyCustomer(result.data, tools).catch((fault) => logNonFatal(fault, 'identifyCustomer'));
    }
    return result;
  },
  UPDATES_ACCOUNT,
);

export const accountEditProfile = operation(
  'accountEditProfile',
  (form: ProfileForm) =>
    outcomeOf(AccountApi.accountEditProfile(form), AccountApi.getAccountInfo, (account) =>
      isProfileOf(account, form) ? account : undefined,
    ),
  UPDATES_ACCOUNT,
);

export const checkEGiftCardRewardsEnabledOnAccount = operation(
  'checkEGiftCardRewardsEnabledOnAccount',
  () => AccountApi.getAccountInfo(),
  UPDATES_ACCOUNT,
);

export const setAccountCurbsideVehicle = operation(
  'setAccountCurbsideVehicle',
  (vehicle: CurbsideVehicleModel) => AccountApi.setAccountCurbsideVehicle(vehicle),
  UPDATES_ACCOUNT,
);

/** The server expects both card flags, so the other one is sent unchanged. */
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

/** Retried after errors, because the bank has already linked or unlinked the card. */
export const setAccountHasLinkedAccount = operation(
  'setAccountHasLinkedAccount',
  (hasLinkedAccount: boolean) =>
    withRetries(() => AccountApi.setAccountHasLinkedAccount(hasLinkedAccount)),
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
  UPDATES_ACCOUNT,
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
