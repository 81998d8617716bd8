import { answerOf, mobileApi, modelOf } from '@/api/http/service';
import { API_PATHS } from '@/api/paths';
import { record } from '@/core/records/record';

/** The sign-up form. */
export interface Registration {
  firstName: string;
  lastName: string;
  email: string;
  password: string;
  /** Whether to add the address to the mailing list. */
  optin: boolean;
  address1?: string;
  address2?: string;
  city?: string;
  state?: string;
  postalCode?: string;
  phoneNumber?: string;
  birthMonth?: string | number;
  birthDay?: string | number;
}

/**
 * The fields with their names in the mobile API. The compiler requires all of them, because a missing
 * one wouldn't be sent.
 */
const SENT_NAMES: Record<keyof Registration, string> = {
  firstName: 'firstName',
  lastName: 'lastName',
  email: 'email',
  password: 'password',
  optin: 'addToEmailList',
  address1: 'address1',
  address2: 'address2',
  city: 'city',
  state: 'stateCode',
  postalCode: 'zip',
  phoneNumber: 'phone',
  birthMonth: 'birthdayMonth',
  birthDay: 'birthdayDay',
};
const FIELDS = Object.keys(SENT_NAMES) as (keyof Registration)[];

const toNumber = (digits?: string | number) => (digits ? Number(digits) : undefined);

/** Empty fields aren't sent. */
function bodyOf({ birthMonth, birthDay, ...others }: Registration) {
  const form = { ...others, birthMonth: toNumber(birthMonth), birthDay: toNumber(birthDay) };
  return Object.fromEntries(
    FIELDS.map((field) => [SENT_NAMES[field], form[field] === '' ? undefined : form[field]]),
  );
}

const EnrollmentModel = record({ emailToken: '' });

export const RegistrationApi = {
  registerUser: (form: Registration) => answerOf(mobileApi.post(API_PATHS.register, bodyOf(form))),
  /** The response contains the token for the link that verifies the email address. */
  enrollUser: (form: Registration) =>
    modelOf(mobileApi.post(API_PATHS.enroll, bodyOf(form)), EnrollmentModel),
};
