// These values are sent to the server, so they must not change.

export const RegistryType = {
  WEDDING: 'Wedding',
  BABY: 'Baby',
  OTHER: 'Other',
  HOLIDAY: 'Holiday',
} as const;
export type RegistryType = (typeof RegistryType)[keyof typeof RegistryType];

/** Who can find a registry. */
export const RegistryPrivacy = {
  PRIVATE: 'private',
  PUBLIC: 'public',
  SHAREABLE: 'shareable',
} as const;
export type RegistryPrivacy = (typeof RegistryPrivacy)[keyof typeof RegistryPrivacy];

/** Who a holiday registry is for. */
export const HolidaySubType = {
  KIDS: 'kids',
  ANYONE: 'everyone',
} as const;
export type HolidaySubType = (typeof HolidaySubType)[keyof typeof HolidaySubType];
