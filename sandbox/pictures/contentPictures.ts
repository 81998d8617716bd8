import { own } from '@/core/records/own';
import { type Color, isColor, paintOf } from './paint';
import { type Scene, scene } from './scenes';
import { drawing, isShape, type Shape } from './shapes';
import { box, disc, place, shape } from './svg';

export interface Picture {
  width: number;
  height: number;
  drawing: string;
}

/** A thing in a scene: where its sheet begins, and its size. */
type Thing = [shape: Shape, color: Color, accent: Color, x: number, y: number, scale: number];

/** What the editors have placed in the media store. */
const SCENES: Record<string, { scene: Scene; things: Thing[] }> = {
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

const CARD_DESIGNS: Record<string, Scene> = {
  EGC_GenericCard: 'lake',
  EGC_Generic: 'lake',
  EGC_Outdoors: 'forest',
  EGC_Holiday: 'snow',
  EGC_Birthday: 'court',
  'e-gift-card': 'lake',
};

const rounded = (width: number, height: number, round: number, content: string) =>
  `<clipPath id="card"><rect width="${width}" height="${height}" rx="${round}"/></clipPath><g clip-path="url(#card)">${content}</g>`;

const peaks = (x: number, y: number, scale: number) =>
  place(x, y, scale, shape('M0 60 L36 6 L56 34 L70 16 L100 60 Z', '#ffffff'));

/** A gift card with its design on it. */
const giftCard = (design: Scene): Picture => ({
  width: 400,
  height: 252,
  drawing: rounded(400, 252, 18, place(-60, -52, 0.86, scene(design)) + peaks(32, 26, 0.9)),
});

/** The retailer's credit card: "card-standard", "card-premier". */
const creditCard = (top: string, low: string): Picture => ({
  width: 400,
  height: 252,
  drawing: rounded(
    400,
    252,
    18,
    box(0, 0, 400, 252, 0, top) +
      shape('M0 196 L120 96 L190 164 L280 70 L400 180 V252 H0 Z', low) +
      box(34, 92, 54, 40, 8, '#e4c77d') +
      peaks(34, 26, 0.7) +
      disc(334, 62, 20, '#e3b244'),
  ),
});

/** Draws what a name of the media store stands for, if there is such a picture. */
export function contentPicture(name: string): Picture | undefined {
  const found = own(SCENES, name);
  if (found) {
    const things = found.things.map(([shape, color, accent, x, y, scale]) =>
      place(x, y, scale, drawing(shape)(paintOf(color, accent))),
    );
    return { width: 600, height: 400, drawing: scene(found.scene) + things.join('') };
  }
  const design = own(CARD_DESIGNS, name);
  if (design) return giftCard(design);
  if (name === 'card-standard') return creditCard('#2f6c99', '#1f4d70');
  if (name === 'card-premier') return creditCard('#3a3f46', '#23272c');

  const [kind, shape = '', color = 'Charcoal'] = name.split('-');
  if (kind === 'icon' && isShape(shape) && isColor(color)) {
    return { width: 400, height: 400, drawing: drawing(shape)(paintOf(color, 'Snow')) };
  }
  return undefined;
}
