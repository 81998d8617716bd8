import { own } from '@/core/records/own';
import type { World } from '../world';
import { campaignPages } from './campaigns';
import { cardPages } from './cardPages';
import { homePage } from './home';
import { registryPage } from './registries';
import { samplePages } from './samples/samples';
import { settings } from './settings';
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

/** The document that the editors have published under a key. */
export const findDocument = (world: World, key: string): object | undefined =>
  own(PAGES, key)?.(world) ??
  own(settings, key) ??
  own(texts, key) ??
  storeDocument(key, world.now());
