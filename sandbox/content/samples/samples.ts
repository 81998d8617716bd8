/*
 * Maps each kind of module to a function that yields its samples, and derives the sample pages
 * from that one table. A new kind needs only an entry in the table to appear on the common page
 * and get a page of its own. Nothing is built for a world until a page function is called with it.
 */
import type { World } from '../../world';
import { type Item, item, page } from '../document';
import { sneakerReleases } from '../sneakerCalendar';
import { banners } from './banner';
import { campaigns } from './campaign';
import { cardOffers } from './cardOffer';
import { cardSliders } from './cardSlider';
import { centeredCampaigns } from './centeredCampaign';
import { collections } from './collection';
import { contentSliders } from './contentSlider';
import { imageBanners } from './imageBanner';
import { personalizedRecommenders } from './personalizedRecommender';
import { recommenders } from './recommender';
import { richTexts } from './richText';
import { scrollers } from './scroller';
import { stories } from './story';
import { textDividers } from './textDivider';

/** Examples of each kind of module, including mistakes that editors can make. */
const SAMPLES: Record<string, (world: World) => Item[]> = {
  // The arrow only fits a ready list to the table's signature; sneakerReleases, cardSliders and
  // recommenders take the world themselves and stand here without one.
  banner: () => banners,
  campaign: () => campaigns,
  'centered-campaign': () => centeredCampaigns,
  'image-banner': () => imageBanners,
  'card-offer': () => cardOffers,
  collection: () => collections,
  'content-slider': () => contentSliders,
  scroller: () => scrollers,
  story: () => stories,
  'text-divider': () => textDividers,
  'rich-text': () => richTexts,
  'sneaker-release': sneakerReleases,
  'card-slider': cardSliders,
  recommender: recommenders,
  'personalized-recommender': () => personalizedRecommenders,
};

/**
 * The kind is part of the name, so each heading on the common page has a name of its own.
 */
const heading = (kind: string) => item('text-divider', `kind-${kind}`, { message: kind });

/** The page "samples" shows all kinds of modules, and "samples-<kind>" shows one. */
export const samplePages: Record<string, (world: World) => object> = {
  // Each kind becomes one array, its heading followed by its samples, passed as a separate
  // argument to page. The order is that of the table.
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
