/*
 * Finds a display name for a filter attribute. A fixed name for the full attribute comes first,
 * and otherwise the last part of the dotted name is split into words, which may in turn have a
 * shorter name.
 */
import { own } from '@/core/records/own';

const READABLE_NAMES: Record<string, string> = {
  productType: 'Product Type',
  'attributes.kidsRefinementFootwearSize': 'Kids shoe size',
  'attributes.mensRefinementFootwearSize': 'Mens shoe size',
  'attributes.womensRefinementFootwearSize': 'Womens shoe size',
  'attributes.baseballBatDropWeight': 'Bat Drop Weight',
  'attributes.baseballBatLength': 'Bat Length',
  'attributes.baseballBatWeight': 'Bat Weight',
  'attributes.baseballGloveSizeHand': 'Glove Size',
  'attributes.baseballThrowingHand': 'Throwing Hand',
  'attributes.bounce': 'Wedge Bounce',
  'attributes.golfClubLoft': 'Loft',
  'attributes.golfClubShaft': 'Shaft',
  'attributes.grind': 'Wedge Grind',
  'attributes.pronationControl': 'Shoe Fit Guide',
  'attributes.primaryAffiliation': 'Organization',
  'attributes.vendorCollection': 'Brand Collection',
};

/**
 * Keys are the split words in lower case: "attributes.refinementColor" becomes "refinement Color"
 * and then "Color".
 */
const SHORT_NAMES: Record<string, string> = { 'refinement color': 'Color', 'new size': 'Size' };

/** Turns "attributes.actionLength" into "action Length". */
export function algoliaFilterAttributeNameHelper(attribute: string): string {
  const dot = attribute.lastIndexOf('.');
  // Covers names without a dot, where the index is -1, and names that begin with their only dot.
  // "brand" stays "brand".
  if (dot < 1) return attribute;
  // A leading capital also gets a space before it, which trim removes.
  const words = attribute
    .slice(dot + 1)
    .replace(/[A-Z]/g, ' $&')
    .trim();
  return own(SHORT_NAMES, words.toLowerCase()) ?? words;
}

/** The name of an attribute for display. */
export const filterNameHelper = (attribute: string): string =>
  own(READABLE_NAMES, attribute) ?? algoliaFilterAttributeNameHelper(attribute);
