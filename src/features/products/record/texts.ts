import { capitalizeWords } from '@/core/text/capitalize';

/** The badge as the shopper reads it: "newArrival" as "New Arrival". */
export function formatProductBadge(badge?: string | null): string | undefined {
  if (!badge) return undefined;
  if (badge.toLowerCase() === 'exclusive') return 'QUORVEL Exclusive';
  return capitalizeWords(badge.replace(/([a-z])(?=[A-Z])/g, '$1 '));
}

/** "gift cards" as "GiftCards"; other characters than blanks stay. */
export const toPascalCase = (text: string): string =>
  capitalizeWords(text.toLowerCase()).replace(/\s/g, '');
