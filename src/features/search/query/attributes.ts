import { type RecordOf, record } from '@/core/records/record';
import { toCamelCase } from '@/core/text/camelCase';

/**
 * Groups of filters in the form "<attribute>:<value>". A product must match at least one filter of
 * each group.
 */
export type FacetFilters = string[][];

/** A filter. If the attribute has several values, they are separated by "|". */
const AttributePair = record({ attributeName: '', attributeValue: '' });
export type AttributeValueModel = RecordOf<typeof AttributePair>;

/** Converts refinements to pairs. Menus send them as a map, and content links as pairs. */
function fromRefinements(
  refinements?: Record<string, unknown> | AttributeValueModel[] | null,
): AttributeValueModel[] | undefined {
  if (!refinements) return undefined;
  if (Array.isArray(refinements)) return refinements;
  return Object.entries(refinements).map(([attributeName, value]) => ({
    attributeName,
    attributeValue: String(value),
  }));
}

export const AttributeValueModel = Object.assign(AttributePair, { fromRefinements });

/** The name of the attribute that sets the sort order. */
export const SORT_RULE_ATTRIBUTE = 'srule';

const TOP_LEVEL_KEYS = [
  'brand',
  'objectID',
  'shop',
  'subclass',
  'class',
  'productType',
  'storeAvailability',
  'promotionalSale',
];
const LOWER_CASE_NAMES = ['gender', 'promo', 'team', 'brand'];

export const getAttributeKey = (name: string): string =>
  TOP_LEVEL_KEYS.includes(name) ? name : `attributes.${name}`;

const knownLowerCase = (name: string) => {
  const lowerCase = name.toLowerCase();
  return LOWER_CASE_NAMES.includes(lowerCase) ? lowerCase : undefined;
};

/** Decodes a text. If it contains an invalid "%" sequence, returns it unchanged. */
function decoded(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

const alternatives = (name: string, values: string): string[] =>
  values
    .split('|')
    .filter(Boolean)
    .map((value) => `${getAttributeKey(name)}:${decoded(value)}`);

/** Converts a map from refinement names to values, as used in links. */
export function refinementsToFacetFilters(refinements: unknown): FacetFilters {
  if (typeof refinements !== 'object' || refinements === null || Array.isArray(refinements)) {
    console.warn('Refinements must be a map:', refinements);
    return [];
  }
  return Object.entries(refinements)
    .filter((entry): entry is [string, string] => typeof entry[1] === 'string')
    .map(([name, value]) => alternatives(knownLowerCase(name) ?? name, value));
}

const isPair = (pair: unknown): pair is AttributeValueModel => {
  const { attributeName, attributeValue } = (pair ?? {}) as Partial<AttributeValueModel>;
  return typeof attributeName === 'string' && typeof attributeValue === 'string';
};

const isFilter = ({ attributeName, attributeValue }: AttributeValueModel) =>
  attributeName !== SORT_RULE_ATTRIBUTE &&
  !(attributeName === 'onSale' && attributeValue === 'false');

const pairName = (name: string) =>
  name === 'objectID' ? name : (knownLowerCase(name) ?? toCamelCase(name));

/** Converts the attribute pairs of content links and category menus. */
export function attributesToFacetFilters(attributes: unknown): FacetFilters {
  if (!Array.isArray(attributes)) {
    console.warn('Attributes must be a list:', attributes);
    return [];
  }
  return attributes
    .filter(isPair)
    .filter(isFilter)
    .map(({ attributeName, attributeValue }) =>
      alternatives(pairName(attributeName), attributeValue),
    );
}
