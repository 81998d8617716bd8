/*
 * Holds the wording of a warning for shoppers in California, with both link addresses taken from
 * the environment's configuration.
 */
import { Prop65Site } from '@/core/config/environment';

const { url, chemicalsUrl } = Prop65Site;

/**
 * The info text still contains its {{LINK}} placeholder, whereas the HTML content already has its
 * address inserted when this module loads.
 */
export const Prop65Messages = {
  PROP65_TITLE: 'California Residents',
  PROP65_HEADER: 'Cancer and Reproductive Harm',
  PROP65_INFO_TEXT: 'For more information go to {{LINK}}',
  PROP65_LINK: url,
  PROP65_CONTENT: `<p>Some of the products we sell can expose you to butyl benzyl phthalate, di-n-butyl phthalate, formaldehyde, diisononyl phthalate and other <a href="${chemicalsUrl}">chemicals on this list</a>, which are known to the State of California to cause cancer, birth defects or other reproductive harm.</p>`,
};
