import { nullable, optional, type RecordOf, record } from '@/core/records/record';

export enum AuthThirdPartyProviderEnum {
  UNKNOWN = 'Unknown',
  GOOGLE = 'Google',
  APPLE = 'Apple',
}

/** One session, of a guest or a customer. */
export const AuthModel = record({
  customerId: optional<string>(),
  accessToken: optional<string>(),
  refreshToken: optional<string>(),
  authType: optional<string>(),
  /** Seconds from now. */
  timeToLive: optional<number>(),
  userType: 'Guest',
  authProvider: nullable<string>(),
  customerKey: optional<string>(),
});
export type AuthModel = RecordOf<typeof AuthModel>;

/** The answer of the e-mail login; `registered` is the session of who may come in. */
export const AuthStateModel = record({
  state: optional<string>(),
  registered: nullable<Partial<AuthModel>>(),
  unverified: nullable<{ emailToken?: string }>(),
});
export type AuthStateModel = RecordOf<typeof AuthStateModel>;

export const AuthenticationUriModel = record({ authenticationUri: '' });
export type AuthenticationUriModel = RecordOf<typeof AuthenticationUriModel>;
