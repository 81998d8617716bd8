import { capitalizeWords } from '@/core/text/capitalize';

/** Formats a badge for display, for example "newArrival" as "New Arrival". */
export function formatProductBadge(badge?: string | null): string | undefined {
  if (!badge) return undefined;
  if (badge.toLowerCase() === 'exclusive') return 'QUORVEL Exclusive';
  return capitalizeWords(badge.replace(/([a-z])(?=[A-Z])/g, '$1 '));
}

/** Converts "gift cards" to "GiftCards". Only white space is removed. */
export const toPascalCase = (text: string): string =>
  capitalizeWords(text.toLowerCase()).replace(/\s/g, '');
