/*
 * Merges the groups of shapes into one table, from which names are checked and drawings are looked
 * up.
 */
import type { Drawing } from './paint';
import { apparel } from './shapes/apparel';
import { camping } from './shapes/camping';
import { footwear } from './shapes/footwear';
import { gear } from './shapes/gear';
import { sports } from './shapes/sports';
import { water } from './shapes/water';
import { wheelsAndSnow } from './shapes/wheelsAndSnow';

/**
 * If two groups used the same key, the later one would win. Keys need to be free of hyphens,
 * because picture names are split there.
 */
const SHAPES = {
  ...camping,
  ...water,
  ...wheelsAndSnow,
  ...footwear,
  ...apparel,
  ...sports,
  ...gear,
} satisfies Record<string, Drawing>;

/** The products that the sandbox can draw. */
export type Shape = keyof typeof SHAPES;

export const isShape = (name: string): name is Shape => Object.hasOwn(SHAPES, name);

export const drawing = (name: Shape): Drawing => SHAPES[name];
