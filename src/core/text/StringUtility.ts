import { own } from '@/core/records/own';
import { logNonFatal } from '@/core/reports/crashLogger';

function hashCode(text: string): number {
  let hash = 0;
  for (let i = 0; i < text.length; i += 1) hash = (Math.imul(hash, 31) + text.charCodeAt(i)) | 0;
  return hash;
}

function formatPhoneNumber(text = ''): string {
  const parts = /^1?(\d{3})(\d{3})(\d{4})$/.exec(text.replace(/\D/g, ''));
  return parts ? `(${parts[1]}) ${parts[2]}-${parts[3]}` : text;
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

export const StringUtility = {
  hashCode,
  formatPhoneNumber,
  base64Encode,
  maskString,
  emailDomainValidityCheck,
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
