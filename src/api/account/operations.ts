/*
 * Defines the operations that load and change the customer's account; the slice reacts to their
 * outcomes. Most changes go through changeAccount, which adds a way to read the account again, so
 * that a change whose response was lost can be recognized by its effect. The card flags and the
 * review answer are sent directly, without that check. Loading the account also passes the
 * customer's details on to other services, in the background and only if the customer is still
 * there.
 */
import { type Change, change } from '@/api/http/change';
import { withRetries } from '@/api/http/withRetries';
import type { ServiceResult } from '@/core/errors/requestError';
import { failureToast } from '@/core/messages/toasts';
import { AppAnalytics } from '@/core/reports/analytics';
import { logNonFatal, logUserId } from '@/core/reports/crashLogger';
import { notify, type OperationTools, operation, type Request } from '@/core/store/operation';
import type { RootState } from '@/core/store/state';
import { Marketing } from '@/platform/services/marketing';
import { AccountApi, isProfileOf, type ProfileForm, UPDATES_ACCOUNT } from './api';
import { type AccountModel, type CurbsideVehicleModel, EnhancedSecurity } from './models';
import { selectHasQuorvelPremiereVisa, selectHasQuorvelVisa } from './selectors';

/**
 * Flags become the texts 'true' and 'false'. An employee number of null gives 'false', because it
 * is turned into a boolean before it becomes text. An empty store id is reported as null, and a
 * missing sscId as '(not set)'.
 */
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
  // Leaves out empty details instead of sending them as ''. Spreading '' adds no property, so an
  // account with only an email address gives { email }.
  Marketing.setProfile({
    ...(email && { email }),
    ...(firstName && { firstName }),
    ...(lastName && { lastName }),
  });
  if (sscId) {
    logUserId(sscId);
    Marketing.setExternalId(sscId);
  }
  await sessionFollowUps.afterAccountLoaded({ sscId, email });
  // The customer may have left during the wait above. The store could then describe someone else,
  // so nothing more is reported.
  if (hasLeft()) return;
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
    // Retries can take a while. If the customer has left in the meantime, their details must not
    // be passed on.
    if (result.data && !tools.hasLeft()) {
      // Not awaited, so slow follow-ups don't hold up the account. The catch is needed because
      // nothing else would handle a rejection; a failure here is logged and the loaded account
      // still counts.
      identifyCustomer(result.data, tools).catch((fault) => logNonFatal(fault, 'identifyCustomer'));
    }
    return result;
  },
  UPDATES_ACCOUNT,
);

/**
 * Supplies the read step that the account changes share. Each caller gives its own find, which
 * gets the account that was read and returns it if it shows the change, or false if it doesn't.
 */
const changeAccount = (
  tools: OperationTools,
  details: Omit<Change<AccountModel>, 'read'>,
): Promise<ServiceResult<AccountModel>> =>
  change(tools, { read: AccountApi.getAccountInfo, ...details });

export const accountEditProfile = operation(
  'accountEditProfile',
  (form: ProfileForm, tools) =>
    changeAccount(tools, {
      what: ['profile'],
      value: form,
      send: () => AccountApi.accountEditProfile(form),
      // Yields the account itself and not just true, as Change<AccountModel> expects.
      find: (account) => isProfileOf(account, form) && account,
    }),
  UPDATES_ACCOUNT,
);

/**
 * Sends the same request as getAccountInfo, but only once and without identifying the customer to
 * other services. The slice also handles it separately and leaves customerGroups as they are.
 */
export const checkEGiftCardRewardsEnabledOnAccount = operation(
  'checkEGiftCardRewardsEnabledOnAccount',
  () => AccountApi.getAccountInfo(),
  UPDATES_ACCOUNT,
);

export const setAccountCurbsideVehicle = operation(
  'setAccountCurbsideVehicle',
  (vehicle: CurbsideVehicleModel, tools) =>
    changeAccount(tools, {
      what: ['vehicle'],
      value: vehicle,
      send: () => AccountApi.setAccountCurbsideVehicle(vehicle),
      // Without a vehicle, the first comparison has undefined on its left, which doesn't equal a
      // type of null either. An account without a vehicle therefore never matches, and the color
      // can be read without another null check.
      find: (account) =>
        account.curbsideVehicle?.type === vehicle.type &&
        account.curbsideVehicle.color === vehicle.color &&
        account,
    }),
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

/**
 * The counterpart of setAccountHasQuorvelVisa: here the other flag is the one taken from the
 * store, at the time of the call.
 */
export const setAccountHasQuorvelPremiereVisa = operation(
  'setAccountHasQuorvelPremiereVisa',
  (hasQuorvelPremiereVisa: boolean, { getState }) =>
    AccountApi.setAccountHasQuorvelVisa({
      hasQuorvelVisa: selectHasQuorvelVisa(getState()),
      hasQuorvelPremiereVisa,
    }),
);

/** Doesn't change the stored account. */
export const setAccountHasLinkedAccount = operation(
  'setAccountHasLinkedAccount',
  (hasLinkedAccount: boolean, tools) =>
    changeAccount(tools, {
      what: ['hasLinkedAccount'],
      value: hasLinkedAccount,
      send: () => AccountApi.setAccountHasLinkedAccount(hasLinkedAccount),
      find: (account) => account.hasLinkedAccount === hasLinkedAccount && account,
    }),
);

export const setAccountEGiftCardRewardsEnabled = operation(
  'setAccountEGiftCardRewardsEnabled',
  async ({ payload, onSuccess }: Request<boolean>, tools) => {
    const result = await changeAccount(tools, {
      what: ['digital rewards'],
      value: payload,
      send: () => AccountApi.setAccountEGiftCardRewardsEnabled(payload),
      find: (account) => account.eGiftCardRewardsEnabled === payload && account,
    });
    if (result.error) {
      const message =
        'There was an error activating digital rewards, please try again or contact us';
      tools.dispatch(failureToast(message));
    } else {
      notify(onSuccess);
    }
    // Returned after a failure too, because the slice needs the error as well as the account.
    return result;
  },
  UPDATES_ACCOUNT,
);

export const setAppReviewPromptDate = operation('setAppReviewPromptDate', (answer: string) =>
  AccountApi.setAppReviewPromptDate(answer),
);

/**
 * A request without a payload turns the setting off. Both callbacks get the same text, such as
 * 'action: true', so a listener can tell which change it belongs to.
 */
export const setWalletEnhancedSecurity = operation(
  'setWalletEnhancedSecurity',
  async (
    { payload = false, onSuccess, onError }: Partial<Request<boolean, [string], [string]>>,
    tools,
  ) => {
    const action = `action: ${payload}`;
    // Has to agree with the mapping in AccountApi.setWalletEnhancedSecurity, because find compares
    // this value with the status in the account: true stands for ON on both sides.
    const status = payload ? EnhancedSecurity.ON : EnhancedSecurity.OFF;
    // Calls change directly instead of changeAccount, because the response isn't read as an
    // account. For the same reason, find only answers yes or no.
    const result = await change<unknown, AccountModel>(tools, {
      what: ['enhanced security'],
      value: payload,
      send: () => AccountApi.setWalletEnhancedSecurity(payload),
      read: AccountApi.getAccountInfo,
      find: (account) => account.enhancedSecurityStatus === status,
    });
    if (result.error) {
      notify(onError, action);
      return result;
    }
    // Brings the new status into the store. It isn't awaited, so onSuccess runs before the
    // reloaded account has arrived; selectIsPendingEnhancedSecurity also looks at isPending and so
    // covers this reload.
    tools.dispatch(getAccountInfo());
    notify(onSuccess, action);
    return result;
  },
);
