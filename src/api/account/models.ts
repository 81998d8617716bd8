import { list, nested, nullable, type RecordOf, record } from '@/core/records/record';

export const CurbsideVehicleModel = record({ color: '', type: nullable<string>() });
export type CurbsideVehicleModel = RecordOf<typeof CurbsideVehicleModel>;

/** What the customer has named; an entry without a name says nothing. */
const names = nullable((value) => list<string>().read(value).filter(Boolean));

/** Favourite teams by league. */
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

/** The wallet asks for a proof of identity. */
export enum EnhancedSecurity {
  ON = 1,
  OFF = 2,
}

export const AccountModel = record({
  addToEmailList: false,
  authenticationType: '',
  /** 0 when not given, as the day. */
  birthdayMonth: 0,
  birthdayDay: 0,
  canPreviewMobileContent: false,
  customerId: '',
  deviceTokens: list(),
  /** Rewards come as electronic gift cards. */
  eGiftCardRewardsEnabled: false,
  email: '',
  enabled: true,
  /** Null until the customer has chosen. */
  enhancedSecurityStatus: {
    read: (status: unknown) =>
      status === undefined ? EnhancedSecurity.OFF : (status as EnhancedSecurity | null),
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
  employeeNumber: nullable<string>(),
  employeeStore: nullable<string>(),
  employeeStatus: nullable<string>(),
  /** The last answer to the review prompt, "|" and its date. */
  appReviewPromptDate: nullable<string>(),
  /** The customer's id for reports, analytics and the marketing service. */
  sscId: nullable<string>(),
  customerGroups: list<string>(),
  redeemedCoupons: list(),
  redeemedOffers: list(),
  canEditAddress: true,
  brandAffinity: names,
  savedBrands: names,
  taxExempt: false,
});
export type AccountModel = RecordOf<typeof AccountModel>;
