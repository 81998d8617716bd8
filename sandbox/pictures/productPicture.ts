/*
 * Draws a single product in one of several views, and converts between such a picture and its
 * name. A name is parsed and checked first, and the result can then be drawn without further
 * checks. The view decides the background, the scale and the angle of the product.
 */
import { COLORS, type Color, isColor, paintOf } from './paint';
import { type Scene, scene } from './scenes';
import { drawing, isShape, type Shape } from './shapes';
import { oval, place, shade, turn } from './svg';

export interface ProductPicture {
  shape: Shape;
  color: Color;
  accent: Color;
  view: string;
}

/** The product alone, a close-up, and the product where it is used. */
export const VIEWS = ['front', 'detail', 'outdoors'];

/** Views that turn the product once around, in this many steps. */
export const turnedViews = (steps: number) =>
  Array.from({ length: steps }, (_, step) => `turned${Math.round((step * 360) / steps)}`);

/**
 * Takes any whole number of degrees. Without the g flag, the pattern keeps no position between
 * calls, so sharing it is fine.
 */
const TURNED = /^turned(\d+)$/;

export const pictureName = ({ shape, color, accent, view }: ProductPicture) =>
  [shape, color, accent, view].join('-');

/**
 * Reverses `pictureName`: "tent-Ember-Snow-turned90" gives the four parts. A missing or unknown
 * part gives undefined, while a fifth part is ignored.
 */
export function parsePictureName(name: string): ProductPicture | undefined {
  const [shape = '', color = '', accent = '', view = ''] = name.split('-');
  return isShape(shape) &&
    isColor(color) &&
    isColor(accent) &&
    (VIEWS.includes(view) || TURNED.test(view))
    ? { shape, color, accent, view }
    : undefined;
}

const PLACES: [Scene, Shape[]][] = [
  [
    'lake',
    ['kayak', 'paddleboard', 'paddle', 'lifeVest', 'rod', 'reel', 'lure', 'tackleBox', 'cooler'],
  ],
  [
    'snow',
    ['skis', 'snowboard', 'sled', 'skiGoggles', 'iceSkate', 'beanie', 'gloves', 'puffer', 'boot'],
  ],
  [
    'court',
    ['basketball', 'hoop', 'sneaker', 'racket', 'pickleballPaddle', 'volleyball', 'shorts'],
  ],
  [
    'field',
    ['football', 'soccerBall', 'baseball', 'bat', 'ballGlove', 'cleat', 'golfClubs', 'jersey'],
  ],
  [
    'street',
    ['bicycle', 'cycleHelmet', 'scooter', 'runningShoe', 'leggings', 'hoodie', 'watch', 'tee'],
  ],
  ['night', ['lantern', 'stove', 'headlamp', 'cookSet', 'grill']],
  ['room', ['dumbbell', 'kettlebell', 'yogaMat', 'treadmill', 'golfBalls', 'giftCard', 'service']],
];

/**
 * The first list with the shape wins. A shape in no list, such as the tent, stands in the forest.
 */
const placeOf = (name: Shape): Scene =>
  PLACES.find(([, shapes]) => shapes.includes(name))?.[0] ?? 'forest';

/** Draws a product picture of 400 by 400. */
export function drawProduct({ shape, color, accent, view }: ProductPicture): string {
  // "turned90" gives 90, and other views give 0. Just the product is turned, so the shadow stays
  // on the ground.
  const product = turn(Number(TURNED.exec(view)?.[1] ?? 0), drawing(shape)(paintOf(color, accent)));
  switch (view) {
    case 'outdoors':
      // The shift of -100 shows the middle 400 of the 600 wide scene. At 0.62 the product's canvas
      // is 248 wide, centered at 76 + 124 = 200.
      return (
        place(-100, 0, 1, scene(placeOf(shape))) +
        shadow(200, 368, 88) +
        place(76, 148, 0.62, product)
      );
    case 'detail':
      // Enlarged to 640, the product overflows the picture on all sides, which leaves a close-up
      // of its middle.
      return ground(shade(COLORS[color], 0.82)) + place(-120, -110, 1.6, product);
    default:
      return ground('#e5e8e7') + shadow(200, 342, 130) + product;
  }
}

const ground = (color: string) => `<rect width="400" height="400" fill="${color}"/>`;

const shadow = (x: number, y: number, width: number) =>
  `<g opacity="0.12">${oval(x, y, width, 13, '#20262c')}</g>`;
