import { recordApi } from '@/api/http/recordApi';
import { AS_SENT, answerOf, modelOf } from '@/api/http/service';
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

interface CardFlags {
  hasQuorvelVisa: boolean;
  hasQuorvelPremiereVisa: boolean;
}

const account = recordApi();

/** For operations whose answer becomes the customer's record. */
export const IN_ACCOUNT = { place: 'account' };

const accountOf = (request: Promise<ServiceResult>) => modelOf(request, AccountModel, AS_SENT);

const numberOrNone = (value: number | string) => (typeof value === 'number' ? value : 0);

const profileOf = ({ firstName, lastName, birthdayMonth, birthdayDay }: ProfileForm) => ({
  firstName,
  lastName,
  birthdayMonth: numberOrNone(birthdayMonth),
  birthdayDay: numberOrNone(birthdayDay),
});

/** Whether the account holds what the form has sent. */
export const isProfileOf = (account: AccountModel, form: ProfileForm): boolean =>
  Object.entries(profileOf(form)).every(
    ([name, value]) => String(account[name as keyof ProfileForm]).trim() === String(value).trim(),
  );

/** Most calls answer with the whole account. */
export const AccountApi = {
  getAccountInfo: () => accountOf(account.get(API_PATHS.account)),

  accountEditProfile: (form: ProfileForm) =>
    modelOf(account.post(API_PATHS.account, profileOf(form)), AccountModel),

  accountNewPassword: ({ currentPassword, newPassword }: PasswordForm) =>
    answerOf(account.put(API_PATHS.accountPassword, { currentPassword, newPassword })),

  deleteAccount: () =>
    answerOf(
      account.post(`${API_PATHS.account}/delete-account`, {
        refreshToken: AuthService.refreshToken,
      }),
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
    answerOf(
      account.put(API_PATHS.updateEnhancedSecurity, {
        enhancedSecurityStatus: isOn ? EnhancedSecurity.ON : EnhancedSecurity.OFF,
      }),
    ),
};
