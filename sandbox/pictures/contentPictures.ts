/*
 * Turns a picture name into a drawing by trying one kind of name after another: arrangements, gift
 * card designs, a few fixed names, and at last names composed of parts. The first match wins, and
 * a name that fits nothing gives undefined. The fixed emblem, plus sign, brand mark and map are
 * built once when the module loads, while cards and products are drawn on request.
 */
import { own } from '@/core/records/own';
import { arrangedPicture, type Picture } from './arrangements';
import { isColor, paintOf } from './paint';
import { type Scene, scene } from './scenes';
import { drawing, isShape } from './shapes';
import { box, disc, line, place, ring, shape } from './svg';

const CARD_DESIGNS: Record<string, Scene> = {
  EGC_GenericCard: 'lake',
  EGC_Generic: 'lake',
  EGC_Outdoors: 'forest',
  EGC_Holiday: 'snow',
  EGC_Birthday: 'court',
  'e-gift-card': 'lake',
};

/**
 * Cuts the content to a card with round corners. The clip path has a fixed id, so one drawing can
 * hold one such card.
 */
const rounded = (width: number, height: number, round: number, content: string) =>
  `<clipPath id="card"><rect width="${width}" height="${height}" rx="${round}"/></clipPath><g clip-path="url(#card)">${content}</g>`;

const peaks = (x: number, y: number, scale: number) =>
  place(x, y, scale, shape('M0 60 L36 6 L56 34 L70 16 L100 60 Z', '#ffffff'));

/** A gift card with this scene as its design. */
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
      line('M34 112 H88 M61 92 V132', '#b99a4e', 3) +
      line('M38 200 H82 M104 200 H148 M170 200 H214 M236 200 H280 M38 224 H150', '#c9d5dd', 7) +
      peaks(34, 26, 0.7) +
      disc(334, 62, 20, '#e3b244'),
  ),
});

/** An emblem to show above a headline. */
const emblem: Picture = {
  width: 600,
  height: 150,
  drawing:
    disc(358, 52, 22, '#e3b244') +
    shape('M196 116 L262 30 L298 78 L322 50 L404 116 Z', '#b5363a') +
    shape('M262 30 L281 55 L266 64 L254 54 L244 54 Z', '#ffffff') +
    line('M60 116 H172 M428 116 H540 M170 134 H430', '#b5363a', 6),
};

const plus: Picture = {
  width: 100,
  height: 100,
  drawing: line('M50 24 V76 M24 50 H76', '#1f4d70', 12),
};

/** The logo of a brand, for reviews from its own web site. */
const makersMark: Picture = {
  width: 96,
  height: 24,
  drawing:
    shape('M2 22 L14 4 L20 13 L25 7 L36 22 Z', '#1f4d70') +
    line(
      'M44 8 V20 H52 M58 8 V20 M58 8 H65 M58 14 H63 M71 20 V8 L80 20 V8 M86 8 H94 M90 8 V20',
      '#1f4d70',
      2.5,
    ),
};

/**
 * Six rings, 44 apart. The map covers the first hill's rings with a disc of 282, half a step
 * beyond the second hill's largest ring of 260, so that the lines of the two hills don't cross.
 */
const hill = (x: number, y: number) =>
  [40, 84, 128, 172, 216, 260].map((size) => ring(x, y, size, '#cfdccd', 4)).join('');

/** The contour lines of a map, as a background for texts. */
const contours: Picture = {
  width: 600,
  height: 600,
  drawing:
    box(0, 0, 600, 600, 0, '#e6ede4') +
    hill(150, 190) +
    disc(470, 470, 282, '#e6ede4') +
    hill(470, 470),
};

/** Draws the media store's picture with this name, if there is one. */
export function contentPicture(name: string): Picture | undefined {
  const arranged = arrangedPicture(name);
  if (arranged) return arranged;
  const design = own(CARD_DESIGNS, name);
  // The scene at scale 0.86 spans x = -60 to 456 and reaches down to y = 292, so it fills the 400
  // by 252 card before the corners are cut.
  if (design) return giftCard(design);
  if (name === 'card-standard') return creditCard('#2f6c99', '#1f4d70');
  if (name === 'card-premier') return creditCard('#3a3f46', '#23272c');
  if (name === 'emblem') return emblem;
  if (name === 'plus') return plus;
  if (name === 'makers-mark') return makersMark;
  if (name === 'contours') return contours;

  // "icon-tent-Ember" gives an icon of a tent in Ember with the default accent Snow. Parts after
  // the fourth are ignored. Inside this function, `shape` is the text from the name and hides the
  // imported helper.
  const [kind, shape = '', color = '', accent = 'Snow'] = name.split('-');
  if (!isShape(shape) || !isColor(color) || !isColor(accent)) return undefined;
  const thing = drawing(shape)(paintOf(color, accent));
  if (kind === 'icon') return { width: 400, height: 400, drawing: thing };
  // Moving the 400 wide shape by 40 centers it on 480. The shift of -34 shows its rows 34 to 334.
  if (kind === 'release') return { width: 480, height: 300, drawing: place(40, -34, 1, thing) };
  return undefined;
}
