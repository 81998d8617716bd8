/*
 * Composes named pictures from a background scene and several products placed on it. A name is
 * looked up first among the landscape arrangements and then among the portrait ones, and the match
 * decides the size. The scene is drawn first and the products follow in list order, so they lie on
 * top of it. A name in neither table gives undefined, which lets the caller try other kinds of
 * pictures.
 */
import { own } from '@/core/records/own';
import { type Color, paintOf } from './paint';
import { type Scene, scene } from './scenes';
import { drawing, type Shape } from './shapes';
import { place } from './svg';

export interface Picture {
  width: number;
  height: number;
  /**
   * SVG elements without a root element around them, to be drawn on a canvas of this width and
   * height.
   */
  drawing: string;
}

/** A product in a scene, with its position and scale. */
type Thing = [shape: Shape, color: Color, accent: Color, x: number, y: number, scale: number];

interface Arrangement {
  scene: Scene;
  /**
   * In painting order: a later product covers an earlier one where they overlap.
   */
  things: Thing[];
}

/** Landscape pictures of 600 by 400. */
const WIDE: Record<string, Arrangement> = {
  'lake-camp': {
    scene: 'lake',
    things: [
      ['tent', 'Ember', 'Sunflower', 300, 116, 0.66],
      ['campChair', 'Forest', 'Dune', 196, 226, 0.36],
      ['kayak', 'Teal', 'Sunflower', 20, 196, 0.44],
    ],
  },
  'night-camp': {
    scene: 'night',
    things: [
      ['cabinTent', 'Forest', 'Ember', 300, 132, 0.62],
      ['lantern', 'Ember', 'Teal', 228, 262, 0.27],
      ['grill', 'Crimson', 'Dune', 60, 190, 0.42],
    ],
  },
  'first-snow': {
    scene: 'snow',
    things: [
      ['snowboard', 'Ocean', 'Ember', 330, 96, 0.58],
      ['skis', 'Crimson', 'Snow', 130, 82, 0.64],
      ['sled', 'Sunflower', 'Crimson', 20, 246, 0.36],
    ],
  },
  'morning-run': {
    scene: 'street',
    things: [
      ['runningShoe', 'Ember', 'Ocean', 40, 112, 0.66],
      ['runningShoe', 'Ocean', 'Sunflower', 290, 130, 0.62],
    ],
  },
  'trail-ride': {
    scene: 'forest',
    things: [
      ['mountainBike', 'Ember', 'Charcoal', 170, 82, 0.78],
      ['cycleHelmet', 'Snow', 'Teal', 40, 250, 0.32],
    ],
  },
  'court-night': {
    scene: 'court',
    things: [
      ['hoop', 'Charcoal', 'Crimson', 330, 44, 0.78],
      ['sneaker', 'Snow', 'Crimson', 30, 146, 0.5],
      ['basketball', 'Ember', 'Charcoal', 230, 250, 0.3],
    ],
  },
  'opening-day': {
    scene: 'field',
    things: [
      ['bat', 'Walnut', 'Crimson', 50, 116, 0.66],
      ['ballGlove', 'Walnut', 'Dune', 320, 130, 0.58],
    ],
  },
  'quiet-water': {
    scene: 'lake',
    things: [
      ['rod', 'Ocean', 'Ember', 70, 60, 0.78],
      ['tackleBox', 'Forest', 'Sunflower', 340, 210, 0.42],
    ],
  },
  'home-gym': {
    scene: 'room',
    things: [
      ['treadmill', 'Charcoal', 'Ember', 280, 96, 0.72],
      ['kettlebell', 'Teal', 'Sunflower', 160, 258, 0.3],
      ['yogaMat', 'Plum', 'Blush', 20, 206, 0.4],
    ],
  },
  'gift-table': {
    scene: 'room',
    things: [
      ['giftCard', 'Crimson', 'Sunflower', 150, 118, 0.76],
      ['bottle', 'Forest', 'Dune', 410, 196, 0.42],
    ],
  },
};

/** Portrait pictures of 600 by 800, with room for a text in the sky. */
const TALL: Record<string, Arrangement> = {
  'still-morning': {
    scene: 'lake',
    things: [['kayak', 'Crimson', 'Sunflower', 70, 372, 1.1]],
  },
  'under-the-stars': {
    scene: 'night',
    things: [
      ['tent', 'Ember', 'Sunflower', 120, 350, 1.1],
      ['lantern', 'Ember', 'Teal', 20, 560, 0.56],
    ],
  },
  'fresh-tracks': {
    scene: 'snow',
    things: [
      ['skis', 'Ember', 'Snow', 40, 330, 1.1],
      ['snowboard', 'Plum', 'Sunflower', 250, 350, 1],
    ],
  },
  'home-court': {
    scene: 'court',
    things: [
      ['hoop', 'Charcoal', 'Crimson', 130, 290, 1.2],
      ['basketball', 'Ember', 'Charcoal', 60, 590, 0.46],
    ],
  },
  'long-way-home': {
    scene: 'forest',
    things: [['bicycle', 'Teal', 'Ember', 70, 360, 1.16]],
  },
  'city-miles': {
    scene: 'street',
    things: [['runningShoe', 'Crimson', 'Snow', 60, 380, 1.16]],
  },
  'quiet-corner': {
    scene: 'room',
    things: [
      ['yogaMat', 'Teal', 'Sky', 40, 400, 0.9],
      ['dumbbell', 'Charcoal', 'Ember', 330, 540, 0.6],
    ],
  },
};

/**
 * Paints each product in its own colors on the 400 by 400 canvas of the shapes, then scales and
 * moves that canvas. The tent of "lake-camp" has scale 0.66, so its canvas becomes 264 wide and
 * spans x = 300 to 564 and y = 116 to 380, within the 600 by 400 picture.
 */
const arrange = ({ things }: Arrangement) =>
  things
    .map(([shape, color, accent, x, y, scale]) =>
      place(x, y, scale, drawing(shape)(paintOf(color, accent))),
    )
    .join('');

/** Draws the arrangement with this name, if there is one. */
export function arrangedPicture(name: string): Picture | undefined {
  // This table is asked first, so a name used in both tables would give the landscape picture.
  const wide = own(WIDE, name);
  if (wide) return { width: 600, height: 400, drawing: scene(wide.scene) + arrange(wide) };
  const tall = own(TALL, name);
  if (!tall) return undefined;
  // The scene is enlarged to fill the portrait. Its width of 600 becomes 840, from x = -150 to
  // 690, and its lower edge lands at 240 + 400 * 1.4 = 800. The sky that extends 200 above the
  // scene's canvas reaches y = -40, so no gap stays at the top. The ground, at 300 in the scene,
  // starts at 660.
  return {
    width: 600,
    height: 800,
    drawing: place(-150, 240, 1.4, scene(tall.scene)) + arrange(tall),
  };
}
