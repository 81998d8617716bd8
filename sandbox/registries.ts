/*
 * Defines three sample registries and passes `part` a function that returns them as a map keyed by
 * `registryId`.
 */
import { part } from './world';

export interface Registry {
  registryId: string;
  type: 'Wedding' | 'Baby' | 'Other' | 'Holiday';
  registrantName: string;
  email: string;
  city: string;
  stateCode: string;
  /**
   * Kept as text, since a number would drop a leading zero.
   */
  zip: string;
}

/** Two that anybody can buy from, and a wishlist. */
export const registries = part(() => {
  const all: Registry[] = [
    {
      registryId: 'registry-hart',
      type: 'Wedding',
      registrantName: 'Hollis Hart',
      email: 'hollis.hart@quorvel.example',
      city: 'Millbrook',
      stateCode: 'WI',
      zip: '53086',
    },
    {
      registryId: 'registry-birch',
      type: 'Baby',
      registrantName: 'Bryn Birch',
      email: 'bryn.birch@quorvel.example',
      city: 'Pinecrest',
      stateCode: 'IL',
      zip: '61101',
    },
    {
      registryId: 'wishlist-snow',
      type: 'Holiday',
      registrantName: 'Sascha Snow',
      email: 'sascha.snow@quorvel.example',
      city: 'Copper Bay',
      stateCode: 'MI',
      zip: '49931',
    },
  ];
  // Keys must be unique: a repeated `registryId` would silently replace the earlier entry.
  // Iteration follows the order of the list.
  return new Map(all.map((registry) => [registry.registryId, registry]));
});
