import { CONTENT_SCHEMA_BASE_URL } from '@/core/config/environment';
import { MEDIA_HOST } from '../http/media';

/** A reference to a picture in the media store. */
export const image = (name: string) => ({
  id: name,
  name,
  endpoint: 'quorvel',
  defaultHost: MEDIA_HOST,
  mimeType: 'image/svg+xml',
});

export interface Link {
  category?: string;
  attributes?: { attributeName: string; attributeValue: string }[];
  onSale?: boolean;
  urlSlug?: string;
  pageID?: string;
  productID?: string;
  useApplyNow?: boolean;
}

const CREAM = '#fbf7ef';
export const INK = '#1d1d1d';
export const RED = '#da1a32';

export const cta = (
  label: string,
  link: Link,
  colors: { textColor?: string; bgColor?: string } = {},
) => ({
  label,
  ariaLabel: label,
  clickId: label.toLowerCase().replaceAll(' ', '-'),
  textColor: '#ffffff',
  bgColor: RED,
  ...colors,
  link,
});

/** A picture that links to a category. */
export const tile = (label: string, picture: string, category: string, more = {}) => ({
  label,
  image: image(picture),
  textColor: INK,
  clickId: `tile-${category}`,
  link: { category },
  ...more,
});

/** The texts of a campaign. */
export const message = (headline: string, bodyCopy = '', more = {}) => ({
  headline,
  headlineColor: INK,
  bodyCopy,
  bodyCopyColor: '#4b4f54',
  mobileAlign: 'center',
  mobileTextSize: '3',
  ...more,
});

export const background = (
  moduleBackgroundColor = 'rgba(255, 255, 255, 0)',
  modulePadding = '0',
) => ({
  modulePadding,
  moduleBackgroundColor,
});

export const cream = background(CREAM, '20');

/** A piece of content. Its name must be unique. */
export const item = <Fields extends object>(kind: string, name: string, fields: Fields) => ({
  _meta: {
    schema: `${CONTENT_SCHEMA_BASE_URL}contentTypes/${kind}`,
    name,
    deliveryId: `delivery-${name}`,
  },
  ...fields,
});

export type Item = ReturnType<typeof item>;

/** A page with slots, each of which has a list of items. */
export const page = (title: string, ...slots: Item[][]) => ({
  ...item('page', title, { title }),
  slots: slots.map((slotContent, at) => item('slot', `${title}-${at}`, { slotContent })),
});
