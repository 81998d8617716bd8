import { answerOf, mobileApi } from '@/api/http/service';
import { API_PATHS } from '@/api/paths';

/** The sign-up form. */
export interface Registration {
  firstName: string;
  lastName: string;
  email: string;
  password: string;
  /** Add the address to the e-mail list. */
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

const whole = (digits?: string | number) => (digits ? Number(digits) : undefined);

/** What the shopper left empty isn't sent. */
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
  birthdayMonth: whole(form.birthMonth),
  birthdayDay: whole(form.birthDay),
});

export const RegistrationApi = {
  registerUser: (form: Registration) => answerOf(mobileApi.post(API_PATHS.register, bodyOf(form))),
  /** The answer's token belongs to the link that verifies the e-mail address. */
  enrollUser: (form: Registration) =>
    answerOf<{ emailToken?: string }>(mobileApi.post(API_PATHS.enroll, bodyOf(form))),
};
