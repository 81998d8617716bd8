import { nullable, number, optional, type RecordOf, record, text } from '@/core/records/record';

export enum AuthThirdPartyProviderEnum {
  UNKNOWN = 'Unknown',
  GOOGLE = 'Google',
  APPLE = 'Apple',
}

/** One session, of a guest or a customer. */
export const AuthModel = record({
  customerId: optional(text),
  accessToken: optional(text),
  refreshToken: optional(text),
  authType: optional(text),
  /** Seconds from now. */
  timeToLive: optional(number),
  userType: 'Guest',
  authProvider: nullable(text),
  customerKey: optional(text),
});
export type AuthModel = RecordOf<typeof AuthModel>;

/** What a mailed link holds that lets its owner in again. */
const MailedToken = record({ emailToken: optional(text) });

/** Why the e-mail login lets nobody in. */
export const SignInRefusal = record({
  state: optional(text),
  unverified: nullable(MailedToken),
  passwordReset: nullable(MailedToken),
});

/** The answer of the e-mail login; `registered` is the session of who may come in. */
export const AuthStateModel = record({
  ...SignInRefusal.fields,
  registered: nullable(AuthModel),
});
export type AuthStateModel = RecordOf<typeof AuthStateModel>;

export const AuthenticationUriModel = record({ authenticationUri: '' });
export type AuthenticationUriModel = RecordOf<typeof AuthenticationUriModel>;
