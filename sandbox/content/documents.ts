import type { World } from '../world';
import { cardPages, lakeSeason, sneakerCalendar } from './campaigns';
import { homePage } from './home';
import { settings } from './settings';
import { storeDocument } from './stores';

const PAGES: Partial<Record<string, (world: World) => object>> = {
  Homepage: homePage,
  'lake-season': lakeSeason,
  'sneaker-release-calendar': sneakerCalendar,
  ...cardPages,
};

/** The document that the editors have published under a key. */
export const findDocument = (world: World, key: string): object | undefined =>
  PAGES[key]?.(world) ?? settings[key] ?? storeDocument(key, world.now());
