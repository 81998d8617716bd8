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

/** Drafts. A preview shows them in place of the published pages. */
const DRAFTS: typeof PAGES = { Homepage: nextHomePage };

/** The published document with this key. A preview gets its draft, if there is one. */
export const findDocument = (world: World, key: string, isPreview = false): object | undefined =>
  (isPreview ? own(DRAFTS, key)?.(world) : undefined) ??
  own(PAGES, key)?.(world) ??
  own(settings, key) ??
  own(sizeCharts, key) ??
  own(texts, key) ??
  offerDocument(world, key) ??
  storeDocument(key, world.now());
