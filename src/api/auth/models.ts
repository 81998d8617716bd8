import {
  nullable,
  number,
  openRecord,
  optional,
  type RecordOf,
  record,
  text,
} from '@/core/records/record';

export enum AuthThirdPartyProviderEnum {
  UNKNOWN = 'Unknown',
  GOOGLE = 'Google',
  APPLE = 'Apple',
}

/** A session of a guest or a customer. */
export const AuthModel = record({
  customerId: optional(text),
  accessToken: optional(text),
  refreshToken: optional(text),
  authType: optional(text),
  /** In seconds from now. */
  timeToLive: optional(number),
  userType: 'Guest',
  authProvider: nullable(text),
  customerKey: optional(text),
});
export type AuthModel = RecordOf<typeof AuthModel>;

/** The token of a link that is emailed to the customer. */
const MailedToken = record({ emailToken: optional(text) });

/** Why an email sign-in was refused. */
export const SignInRefusal = record({
  state: optional(text),
  unverified: nullable(MailedToken),
  passwordReset: nullable(MailedToken),
});

/**
 * The response to an email sign-in. `registered` is the session if it succeeded. The other fields are
 * kept, because they can contain the reason of a refusal.
 */
export const AuthStateModel = openRecord({
  ...SignInRefusal.fields,
  registered: nullable(AuthModel),
});
export type AuthStateModel = RecordOf<typeof AuthStateModel>;

export const AuthenticationUriModel = record({ authenticationUri: '' });
export type AuthenticationUriModel = RecordOf<typeof AuthenticationUriModel>;
