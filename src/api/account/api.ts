/*
 * Sends the account requests and reads their responses. Requests that go through accountOf or
 * modelOf give an AccountModel, while those wrapped in doneOf or answerOf aren't read as an
 * account, so their callers have to reload it to see a change. A profile form passes through one
 * conversion both when it is sent and when an account is compared with it, which keeps the two in
 * step.
 */
import { queuedApi } from '@/api/http/queuedApi';
import type { Options } from '@/api/http/request';
import { AS_SENT, answerOf, doneOf, modelOf } from '@/api/http/service';
import { API_PATHS } from '@/api/paths';
import { AuthService } from '@/api/session/AuthService';
import type { ServiceResult } from '@/core/errors/requestError';
import { AccountModel, type CurbsideVehicleModel, EnhancedSecurity } from './models';

export interface ProfileForm {
  firstName: string;
  lastName: string;
  /** A string if no month was chosen. */
  birthdayMonth: number | string;
  /**
   * Follows the same rule as the month: anything but a number is sent as 0.
   */
  birthdayDay: number | string;
}

export interface PasswordForm {
  currentPassword: string;
  newPassword: string;
}

interface CardFlags {
  hasQuorvelVisa: boolean;
  hasQuorvelPremiereVisa: boolean;
}

const account = queuedApi();

/** For operations whose response updates the customer's account. */
export const UPDATES_ACCOUNT = { resource: 'account' };

const accountOf = (request: Promise<ServiceResult>) => modelOf(request, AccountModel, AS_SENT);

/**
 * Looks at the type only and doesn't parse: 7 stays 7, but '7' becomes 0, the value AccountModel
 * holds for a birthday that wasn't given.
 */
const numberOrNone = (value: number | string) => (typeof value === 'number' ? value : 0);

/**
 * Picks the four fields by name, so nothing else in the form object is sent. isProfileOf compares
 * an account with this result, not with the raw form; a month left as a string therefore matches
 * an account whose month is 0.
 */
const profileOf = ({ firstName, lastName, birthdayMonth, birthdayDay }: ProfileForm) => ({
  firstName,
  lastName,
  birthdayMonth: numberOrNone(birthdayMonth),
  birthdayDay: numberOrNone(birthdayDay),
});

/** Whether the account has the values that were sent with the form. */
export const isProfileOf = (account: AccountModel, form: ProfileForm): boolean =>
  Object.entries(profileOf(form)).every(
    ([name, value]) => String(account[name as keyof ProfileForm]).trim() === String(value).trim(),
  );

/** Most requests return the whole account. */
export const AccountApi = {
  getAccountInfo: (options?: Options) =>
    accountOf(account.get(API_PATHS.account, undefined, options)),

  accountEditProfile: (form: ProfileForm) =>
    modelOf(account.post(API_PATHS.account, profileOf(form)), AccountModel),

  accountNewPassword: ({ currentPassword, newPassword }: PasswordForm) =>
    doneOf(account.put(API_PATHS.accountPassword, { currentPassword, newPassword })),

  // Reads the refresh token at the time of the call, so the session must not have been removed
  // before.
  deleteAccount: () =>
    doneOf(
      account.post(
        `${API_PATHS.account}/delete-account`,
        { refreshToken: AuthService.refreshToken },
        { withoutRenewal: true },
      ),
    ),

  setAccountCurbsideVehicle: (vehicle: CurbsideVehicleModel) =>
    accountOf(account.put(API_PATHS.accountCurbsideVehicle, vehicle)),

  setAccountEGiftCardRewardsEnabled: (eGiftCardRewardsEnabled: boolean) =>
    accountOf(account.put(API_PATHS.accountEGiftCardRewardsEnabled, { eGiftCardRewardsEnabled })),

  setAccountHasLinkedAccount: (hasLinkedAccount: boolean) =>
    accountOf(account.put(API_PATHS.accountHasAccountLinked, { hasLinkedAccount })),

  setAccountHasQuorvelVisa: (flags: CardFlags) =>
    accountOf(account.put(API_PATHS.accountUpdateQuorvelVisa, flags)),

  setAppReviewPromptDate: (appReviewPromptDate: string) =>
    answerOf(account.put(API_PATHS.updateReviewDate, { appReviewPromptDate })),

  setWalletEnhancedSecurity: (isOn: boolean) =>
    doneOf(
      account.put(API_PATHS.updateEnhancedSecurity, {
        enhancedSecurityStatus: isOn ? EnhancedSecurity.ON : EnhancedSecurity.OFF,
      }),
    ),
};
