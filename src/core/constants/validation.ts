import { VideoSite } from '@/core/config/environment';

const SHORT_LINK = VideoSite.shortLinkHost.replaceAll('.', '\\.');
const VIDEO_PAGE = `(?:www\\.|m\\.)?${VideoSite.host.replaceAll('.', '\\.')}`;

/** Patterns that validate the text in form fields. */
export const ValidationRegex = {
  alphabeticOnly: /^[a-z]+$/i,
  /** Such as "1,250.00". Commas and cents are optional. */
  currency: /^[+-]?[0-9]{1,3}(?:,?[0-9]{3})*(?:\.[0-9]{2})?$/,
  dateOfBirth: /^\d{2}\/\d{2}\/\d{4}$/,
  phoneNumberMatch: /^(?!.*(\d)\1{9})\D?(\d{3})\D?\D?(\d{3})\D?(\d{4})$/,
  emailMatch: /\S+@\S+\.\S+/,
  postalCodeMatch: /(^\d{5}$)|(^\d{9}$)|(^\d{5}-\d{4}$)/,
  /** The positions where a thousands separator belongs. */
  digitGroupSeparator: /\B(?=(\d{3})+(?!\d))/g,
  numericOnly: /^[0-9]*$/,
  /** A link to a video. Captures the video's id. */
  youTubeLink: new RegExp(
    `(?:https?://)?(?:${SHORT_LINK}/|${VIDEO_PAGE}/(?:watch|v|embed)(?:\\.php)?(?:\\?.*v=|/))([a-zA-Z0-9_-]+)`,
  ),
  POBoxMatch: /\b(?:p\.?\s*o\.?|post\s+office)(\s+)?(?:box|[0-9]*)?\b/i,
  /** The same digit ten times, with any other characters in between. */
  blockRepeatedDigits: /^\D*(\d)(?:\D*\1){9}\D*$/,
  /** A house number and a street name, in any language: "5 Élysée", "12 #4". */
  addressWithSpace: /^\S+\s+\S.*$/,
} as const;
