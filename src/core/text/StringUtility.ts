import { own } from '@/core/records/own';
import { logNonFatal } from '@/core/reports/crashLogger';
import { toCamelCase, toPascalCase, toSentence } from './camelCase';
import { commaJoin, convertToSentence } from './lists';
import { createYouTubeThumbnailString, getYouTubeId } from './video';

const digitsOf = (text: string) => text.replace(/\D/g, '');

/** Groups the digits by thousands: 1234567 gives "1,234,567". */
const integerToString = (number?: number | null): string =>
  String(number ?? '').replace(/\d(?=(\d{3})+(?!\d))/g, '$&,');

const isFalsyOrWhitespace = (text?: string | null): boolean => !text?.trim();

function hashCode(text: string): number {
  let hash = 0;
  for (let i = 0; i < text.length; i += 1) hash = (Math.imul(hash, 31) + text.charCodeAt(i)) | 0;
  return hash;
}

const concatinateStrings = (separator: string, ...parts: Array<string | null | undefined>) =>
  parts.filter(Boolean).join(separator);

const trimmedString = (text?: string | null): string => text?.trim() ?? '';

const joinOrUndefined = (separator: string, list: string[] = []): string | undefined =>
  list.join(separator) || undefined;

const getValueOrUndefined = <T extends string | unknown[]>(value?: T | null): T | undefined =>
  value?.length ? value : undefined;

/** Parses a list written as text: "[a, b]" becomes ["a", "b"]. */
const toArrayOfStrings = (text: string): string[] =>
  text.replace('[', '').replace(']', '').split(', ');

const pluralizer = (singular: string, plural: string, count?: number): string =>
  count === 1 ? singular : plural;

/** The digits of a complete phone number, without the country code. Other texts stay unchanged. */
const phoneDigits = (text = ''): string => /^1?(\d{10})$/.exec(digitsOf(text))?.[1] ?? text;

const formatPhoneNumber = (text?: string): string =>
  phoneDigits(text).replace(/^(\d{3})(\d{3})(\d{4})$/, '($1) $2-$3');

function formatDateOfBirth(text = ''): string {
  const parts = /^(\d{2})(\d{2})(\d{4})$/.exec(digitsOf(text));
  return parts ? `${parts[1]}/${parts[2]}/${parts[3]}` : text;
}

/** Encodes text as Base64. Returns an empty string if a character needs more than one byte. */
function base64Encode(text = ''): string {
  try {
    return btoa(text);
  } catch (fault) {
    logNonFatal(fault, 'base64Encode');
    return '';
  }
}

function base64Decode(text = ''): string {
  try {
    return atob(text);
  } catch (fault) {
    logNonFatal(fault, 'base64Decode');
    return '';
  }
}

/** Hides all but the last `count` characters of a card or account number. */
const maskString = (text: string | null | undefined, count: number): string =>
  `****${text && count > 0 ? text.slice(-count) : ''}`;

const MISTYPED_ENDINGS = ['.con', '.comj', '.comb', '.comd', '.comm'];

/** Finds common typing mistakes in an email address. `baseString` is the corrected address. */
function emailDomainValidityCheck(email: string): { isInvalid: boolean; baseString: string } {
  let baseString = email.replace('@@', '@');
  for (const ending of MISTYPED_ENDINGS) {
    if (baseString.endsWith(ending)) baseString = `${baseString.slice(0, -ending.length)}.com`;
  }
  return { isInvalid: baseString !== email, baseString };
}

const toSentenceJoin = (list: string[] = []): string => convertToSentence(list, 'and');

export const StringUtility = {
  toSentence,
  toCamelCase,
  toPascalCase,
  integerToString,
  isFalsyOrWhitespace,
  hashCode,
  concatinateStrings,
  trimmedString,
  removeNonNumericalCharacters: digitsOf,
  joinOrUndefined,
  getValueOrUndefined,
  toArrayOfStrings,
  pluralizer,
  getYouTubeId,
  phoneDigits,
  formatPhoneNumber,
  formatDateOfBirth,
  base64Encode,
  base64Decode,
  createYouTubeThumbnailString,
  maskString,
  emailDomainValidityCheck,
  toSentenceJoin,
  commaJoin,
};

const ATTRIBUTE_GROUP_NAMES: Record<string, string> = {
  footwearsize: 'Size',
  newsize: 'Size',
  apparelsize: 'Size',
  pantlength: 'Length',
};

/** The name shown to shoppers for a group of product attributes. */
export const parseAttributeGroupName = (name: string): string =>
  own(ATTRIBUTE_GROUP_NAMES, name.toLowerCase()) ?? name.replace(/[a-z](?=[A-Z])/g, '$& ');
