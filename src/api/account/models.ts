import {
  anything,
  list,
  nested,
  nullable,
  oneOf,
  type RecordOf,
  record,
  text,
} from '@/core/records/record';

export const CurbsideVehicleModel = record({ color: '', type: nullable(text) });
export type CurbsideVehicleModel = RecordOf<typeof CurbsideVehicleModel>;

/** A list of names, without empty ones. */
const names = nullable({ read: (value) => list(text).read(value).filter(Boolean) });

/** Favorite teams by league. */
export const TeamAffinityModel = record({
  nfl: names,
  ncaa: names,
  nba: names,
  nhl: names,
  mlb: names,
  mls: names,
  wnba: names,
});
export type TeamAffinityModel = RecordOf<typeof TeamAffinityModel>;

export const getAllTeams = ({ nfl, ncaa, nba, nhl, mlb, mls, wnba }: TeamAffinityModel): string[] =>
  [nfl, ncaa, nba, nhl, mlb, mls, wnba].flatMap((teams) => teams ?? []);

/** Whether the wallet asks the customer to confirm their identity. */
export enum EnhancedSecurity {
  ON = 1,
  OFF = 2,
}

const securityStatus = oneOf([EnhancedSecurity.ON, EnhancedSecurity.OFF]);

export const AccountModel = record({
  addToEmailList: false,
  authenticationType: '',
  /** The month and the day are 0 if they weren't given. */
  birthdayMonth: 0,
  birthdayDay: 0,
  canPreviewMobileContent: false,
  customerId: '',
  deviceTokens: list(anything),
  /** Rewards come as electronic gift cards. */
  eGiftCardRewardsEnabled: false,
  email: '',
  enabled: true,
  /** Null until the customer has chosen. */
  enhancedSecurityStatus: {
    read: (status: unknown) =>
      status === undefined ? EnhancedSecurity.OFF : (securityStatus.read(status) ?? null),
  },
  firstName: '',
  hasQuorvelVisa: false,
  hasQuorvelPremiereVisa: false,
  instantCreditApproved: false,
  isCvvValidationRequired: false,
  /** The card account is linked to this account. */
  hasLinkedAccount: false,
  lastName: '',
  login: '',
  lastVisitTime: '',
  lastLoginTime: '',
  lastModified: '',
  creationDate: '',
  previousLoginTime: '',
  previousVisitTime: '',
  curbsideVehicle: nested(CurbsideVehicleModel),
  teamAffinity: nested(TeamAffinityModel),
  employeeNumber: nullable(text),
  employeeStore: nullable(text),
  employeeStatus: nullable(text),
  /** The last answer to the review prompt and its date, separated by "|". */
  appReviewPromptDate: nullable(text),
  /** The customer's id for reports, analytics and the marketing service. */
  sscId: nullable(text),
  customerGroups: list(text),
  redeemedCoupons: list(anything),
  redeemedOffers: list(anything),
  canEditAddress: true,
  brandAffinity: names,
  savedBrands: names,
  taxExempt: false,
});
export type AccountModel = RecordOf<typeof AccountModel>;
