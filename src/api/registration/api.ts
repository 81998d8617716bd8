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

const toNumber = (digits?: string | number) => (digits ? Number(digits) : undefined);

/** Empty fields aren't sent. */
const bodyOf = (form: Registration) => ({
  firstName: form.firstName,
  lastName: form.lastName,
  email: form.email,
  password: form.password,
  addToEmailList: form.optin,
  address1: form.address1 || undefined,
  address2: form.address2 || undefined,
  city: form.city || undefined,
  stateCode: form.state || undefined,
  zip: form.postalCode || undefined,
  phone: form.phoneNumber || undefined,
  birthdayMonth: toNumber(form.birthMonth),
  birthdayDay: toNumber(form.birthDay),
});

const EnrollmentModel = record({ emailToken: '' });

export const RegistrationApi = {
  registerUser: (form: Registration) => answerOf(mobileApi.post(API_PATHS.register, bodyOf(form))),
  /** The response contains the token for the link that verifies the email address. */
  enrollUser: (form: Registration) =>
    modelOf(mobileApi.post(API_PATHS.enroll, bodyOf(form)), EnrollmentModel),
};
