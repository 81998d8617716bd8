import { type Color, paintOf } from './paint';
import { type Scene, scene } from './scenes';
import { drawing, type Shape } from './shapes';
import { place } from './svg';

type Thing = [Shape, Color, Color, x: number, y: number, scale: number];

/** What the editors have placed in the media store: a scene with things in it. */
const PICTURES: Record<string, { scene: Scene; things: Thing[]; size?: [number, number] }> = {
  'hero-camp': {
    scene: 'lake',
    things: [
      ['tent', 'Ember', 'Sunflower', 300, 120, 0.6],
      ['campChair', 'Forest', 'Dune', 190, 220, 0.34],
      ['kayak', 'Teal', 'Sunflower', 30, 190, 0.42],
    ],
  },
};

export function drawContentPicture(name: string) {
  const picture = PICTURES[name];
  if (!picture) return undefined;
  const things = picture.things.map(([shape, color, accent, x, y, scale]) =>
    place(x, y, scale, drawing(shape)(paintOf(color, accent))),
  );
  const [width, height] = picture.size ?? [600, 400];
  return { width, height, drawing: scene(picture.scene) + things.join('') };
}
