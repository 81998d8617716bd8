import { catalogue } from '../../catalogue/catalogue';
import type { World } from '../../world';
import { sneakerReleases } from '../campaigns';
import { type Item, item, page } from '../document';
import { cards, trending } from '../home';
import { forYou, yours } from '../personal';
import { categories, collection, gifts, hero, slides, story } from '../shopWindow';
import { banners } from './banners';

/** What each kind of module can look like, with what its editors may get wrong. */
const SAMPLES: Record<string, (world: World) => Item[]> = {
  banner: () => banners,
  campaign: () => [hero],
  'centered-campaign': () => [gifts],
  'card-offer': () => [forYou],
  collection: () => [collection],
  'content-slider': () => [slides],
  scroller: () => [categories],
  story: () => [story],
  'sneaker-release': sneakerReleases,
  'card-slider': (world) => [cards((title) => catalogue(world).named(title).id)],
  recommender: () => [trending],
  'personalized-recommender': () => [yours],
};

const heading = (kind: string) => item('text-divider', `kind-${kind}`, { message: kind });

/** Every kind on the page "samples", and each alone on "samples-<kind>". */
export const samplePages: Record<string, (world: World) => object> = {
  samples: (world) =>
    page(
      'Samples',
      ...Object.entries(SAMPLES).map(([kind, samples]) => [heading(kind), ...samples(world)]),
    ),
  ...Object.fromEntries(
    Object.entries(SAMPLES).map(([kind, samples]) => [
      `samples-${kind}`,
      (world: World) => page(kind, samples(world)),
    ]),
  ),
};
