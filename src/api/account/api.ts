import {
  apiUrl,
  HttpRequestUtility,
  handleErrorResponse,
  JSON_BODY,
  requestAction,
  responseToModels,
} from '@/api/http/request';
import { API_PATHS } from '@/api/paths';
import { AuthService } from '@/api/session/AuthService';
import type { ServiceResult } from '@/core/errors/requestError';
import { AccountModel, type CurbsideVehicleModel, EnhancedSecurity } from './models';

export interface ProfileForm {
  firstName: string;
  lastName: string;
  /** A text when the customer chose none. */
  birthdayMonth: number | string;
  birthdayDay: number | string;
}

export interface PasswordForm {
  currentPassword: string;
  newPassword: string;
}

export interface CardFlags {
  hasQuorvelVisa: boolean;
  hasQuorvelPremiereVisa: boolean;
}

const post = (path: string, body: object) => HttpRequestUtility.post(apiUrl(path), body, JSON_BODY);
const put = (path: string, body: object) => HttpRequestUtility.put(apiUrl(path), body, JSON_BODY);

const toAccount = (request: Promise<ServiceResult>) =>
  requestAction(request, responseToModels(AccountModel, false), handleErrorResponse);

const numberOrNone = (value: number | string) => (typeof value === 'number' ? value : 0);

/** Most calls answer with the whole account. */
export const AccountApi = {
  getAccountInfo: () => toAccount(HttpRequestUtility.get(apiUrl(API_PATHS.account))),

  accountEditProfile: ({ firstName, lastName, birthdayMonth, birthdayDay }: ProfileForm) =>
    requestAction(
      post(API_PATHS.account, {
        firstName,
        lastName,
        birthdayMonth: numberOrNone(birthdayMonth),
        birthdayDay: numberOrNone(birthdayDay),
      }),
      responseToModels(AccountModel),
      handleErrorResponse,
    ),

  accountNewPassword: ({ currentPassword, newPassword }: PasswordForm) =>
    requestAction(
      put(API_PATHS.accountPassword, { currentPassword, newPassword }),
      handleErrorResponse,
    ),

  deleteAccount: () =>
    requestAction(
      post(`${API_PATHS.account}/delete-account`, { refreshToken: AuthService.refreshToken }),
      handleErrorResponse,
    ),

  setAccountCurbsideVehicle: (vehicle: CurbsideVehicleModel) =>
    toAccount(put(API_PATHS.accountCurbsideVehicle, vehicle)),

  setAccountEGiftCardRewardsEnabled: (eGiftCardRewardsEnabled: boolean) =>
    toAccount(put(API_PATHS.accountEGiftCardRewardsEnabled, { eGiftCardRewardsEnabled })),

  setAccountHasLinkedAccount: (hasLinkedAccount: boolean) =>
    toAccount(put(API_PATHS.accountHasAccountLinked, { hasLinkedAccount })),

  setAccountHasQuorvelVisa: (flags: CardFlags) =>
    toAccount(put(API_PATHS.accountUpdateQuorvelVisa, flags)),

  setAppReviewPromptDate: (appReviewPromptDate: string) =>
    requestAction(put(API_PATHS.updateReviewDate, { appReviewPromptDate }), handleErrorResponse),

  setWalletEnhancedSecurity: (isOn: boolean) =>
    requestAction(
      put(API_PATHS.updateEnhancedSecurity, {
        enhancedSecurityStatus: isOn ? EnhancedSecurity.ON : EnhancedSecurity.OFF,
      }),
      handleErrorResponse,
    ),
};
