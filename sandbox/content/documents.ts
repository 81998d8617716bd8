import { own } from '@/core/records/own';
import type { World } from '../world';
import { campaignPages } from './campaigns';
import { cardPages } from './cardPages';
import { homePage, nextHomePage } from './home';
import { offerDocument } from './offers';
import { registryPage } from './registries';
import { samplePages } from './samples/samples';
import { settings } from './settings';
import { sizeCharts } from './sizeCharts';
import { sneakerCalendar } from './sneakerCalendar';
import { storeDocument } from './stores';
import { texts } from './texts';

const PAGES: Partial<Record<string, (world: World) => object>> = {
  Homepage: homePage,
  'sneaker-release-calendar': sneakerCalendar,
  registry: registryPage,
  ...campaignPages,
  ...cardPages,
  ...samplePages,
};

/** What the editors are preparing takes the place of what is published. */
const IN_PREPARATION: typeof PAGES = { Homepage: nextHomePage };

/** The document that the editors have published under a key, or that a preview shows. */
export const findDocument = (world: World, key: string, isPreview = false): object | undefined =>
  (isPreview ? own(IN_PREPARATION, key)?.(world) : undefined) ??
  own(PAGES, key)?.(world) ??
  own(settings, key) ??
  own(sizeCharts, key) ??
  own(texts, key) ??
  offerDocument(world, key) ??
  storeDocument(key, world.now());
