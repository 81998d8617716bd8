/*
 * Turns registry data into what the screens display: labels, options for pickers, counts, places,
 * countdowns and the id of the header content. Types arrive as plain strings that may be null or
 * unknown, so the lookups by type fall back to a general label or to undefined instead of failing.
 */
import { own } from '@/core/records/own';
import { countOf } from '@/core/text/countOf';
import { ContentKeys } from '@/features/content/documents/contentKeys';
import { HolidaySubType, RegistryPrivacy, RegistryType } from '@/features/registry/types';

/**
 * The `Record` type demands a label for each registry type, so adding a type without one doesn't
 * compile. The picker options follow the order of these entries.
 */
const REGISTRY_TYPE_LABELS: Record<RegistryType, string> = {
  Wedding: 'Wedding',
  Baby: 'Baby',
  Other: 'Custom',
  Holiday: 'Holiday',
};

const isKnownType = (type?: string | null): type is RegistryType =>
  Object.values<string | null | undefined>(RegistryType).includes(type);

export const getRegistryTypeLabel = (type?: string | null): string =>
  isKnownType(type) ? REGISTRY_TYPE_LABELS[type] : 'Registry';

export const getRegistryTypeOptions = () =>
  Object.entries(REGISTRY_TYPE_LABELS).map(([value, name]) => ({ value, name }));

export const getHolidaySubTypeOptions = () => [
  { value: HolidaySubType.KIDS, name: 'Kids' },
  { value: HolidaySubType.ANYONE, name: 'Anyone' },
];

/** Holiday lists are called wishlists, all others registries. */
export const nounOf = (isWishlist: boolean): 'Wishlist' | 'Registry' =>
  isWishlist ? 'Wishlist' : 'Registry';

export const formatItemCount = (count: number): string => countOf(count, 'item');

/**
 * Missing parts leave no stray comma: "Austin" and null give "Austin", and two missing parts give
 * an empty string.
 */
export const formatRegistryLocation = (city?: string | null, state?: string | null): string =>
  [city, state].filter(Boolean).join(', ');

/**
 * Anything but private reads as public, so a shareable baby registry becomes "Public Registry".
 */
export const GetPrivacyDisplayText = (privacy: string, type?: string | null): string =>
  `${privacy === RegistryPrivacy.PRIVATE ? 'Private' : 'Public'} ${nounOf(type === RegistryType.HOLIDAY)}`;

/**
 * Expects whole days: -1 gives "Event passed", 0 "Today", 1 "1 day away" and 5 "5 days to go!".
 */
export function formatDaysUntilEventText(days: number): string {
  if (days < 0) return 'Event passed';
  if (days === 0) return 'Today';
  return days === 1 ? '1 day away' : `${days} days to go!`;
}

const HEADERS = {
  [RegistryType.WEDDING]: ContentKeys.WEDDING_REGISTRY_HEADER,
  [RegistryType.BABY]: ContentKeys.BABY_REGISTRY_HEADER,
  [RegistryType.OTHER]: ContentKeys.CUSTOM_REGISTRY_HEADER,
};

/** The id of the content above a registry. */
export function getRegistryContentIdByType(
  type?: string | null,
  holidaySubType?: string | null,
): string | undefined {
  // Handled before the lookup because `HEADERS` has no holiday entry. Any subtype other than kids,
  // including null, gets the header for everyone.
  if (type === RegistryType.HOLIDAY) {
    return holidaySubType === HolidaySubType.KIDS
      ? ContentKeys.HOLIDAY_KIDS_REGISTRY_HEADER
      : ContentKeys.HOLIDAY_EVERYONE_REGISTRY_HEADER;
  }
  return own(HEADERS, type);
}
