/*
 * Draws the backgrounds on which products are placed, as SVG markup built from simple shapes. Each
 * scene is a function that joins its layers from back to front, so the order of the parts decides
 * what hides what. The outdoor scenes share helpers for the sky and, in most cases, for clouds and
 * rows of trees. Callers shift and scale the result, and rely on the sky or wall that continues
 * above the canvas.
 */
import { box, disc, line, oval, place, shape } from './svg';

/**
 * The outline ends at 40 times the scale below y. The lowest cloud ends at -34 + 28 = -6, just
 * above the canvas, and a new one must stay above 0 as well to remain hidden in landscape
 * pictures.
 */
const cloud = (x: number, y: number, scale: number) =>
  place(
    x,
    y,
    scale,
    `<g opacity="0.55">${shape('M0 40 Q0 18 24 18 Q34 0 58 4 Q78 -8 94 12 Q124 10 126 40 Z', '#ffffff')}</g>`,
  );

/** These lie above the canvas, where only portrait pictures show them. */
const clouds = cloud(110, -90, 1) + cloud(330, -140, 1.3) + cloud(410, -34, 0.7);

/**
 * Backgrounds for products, on a canvas of 600 by 400. The ground starts at y = 300. The sky
 * extends 200 above the canvas, for portrait pictures.
 */
const SCENES = {
  // The snow caps start at the mountain tops (262, 88) and (92, 120), so they must move with them.
  // The water from y = 250 covers the feet of the trees.
  lake: () =>
    sky('#f6dcc0', '#c9dbe3') +
    clouds +
    disc(452, 108, 34, '#fbeccb') +
    shape('M0 218 L92 120 L168 192 L262 88 L366 206 L448 140 L600 232 V262 H0 Z', '#8ea9b5') +
    shape(
      'M262 88 L292 122 L266 132 L248 118 L232 122 Z M92 120 L112 140 L90 148 L74 138 Z',
      '#f2f4f1',
    ) +
    trees(214, '#55786a') +
    box(0, 250, 600, 60, 0, '#9dbfcb') +
    line('M60 268 H170 M250 280 H420 M470 264 H560', '#c5dbe2', 4) +
    shape('M0 304 Q160 284 330 302 Q470 316 600 298 V400 H0 Z', '#c9b78f'),
  // Two rows of trees give depth: the lighter one is drawn first and stands higher, behind the
  // darker one.
  forest: () =>
    sky('#f4ecd4', '#d5e2d6') +
    clouds +
    shape('M0 200 Q120 120 260 176 Q420 96 600 190 V300 H0 Z', '#a9c0ad') +
    trees(176, '#7ca08a') +
    trees(232, '#4e7762') +
    shape('M0 292 Q200 268 380 290 Q500 300 600 284 V400 H0 Z', '#8fa568') +
    shape('M256 400 Q300 340 268 290 H318 Q392 346 420 400 Z', '#d8c69d'),
  snow: () =>
    sky('#dbe8f0', '#b9d2e2') +
    clouds +
    disc(120, 92, 28, '#fdf7e3') +
    shape('M0 240 L130 96 L216 186 L342 58 L470 190 L540 128 L600 186 V300 H0 Z', '#8cabc0') +
    shape(
      'M342 58 L404 122 L366 138 L342 116 L314 144 L292 110 Z M130 96 L168 136 L130 152 L98 132 Z',
      '#f7f9f9',
    ) +
    trees(226, '#5f8491') +
    shape('M0 280 Q170 232 340 274 Q480 308 600 262 V400 H0 Z', '#f3f6f6') +
    line('M40 340 Q220 290 420 372', '#d5e1e6', 5),
  court: () =>
    sky('#f3d9c2', '#e8b998') +
    clouds +
    shape(
      'M0 206 H70 V150 H130 V190 H186 V122 H246 V206 H330 V164 H396 V206 H452 V138 H520 V206 H600 V290 H0 Z',
      '#c48d77',
    ) +
    line(
      'M0 246 H600 M0 270 H600 M60 226 V292 M180 226 V292 M300 226 V292 M420 226 V292 M540 226 V292',
      '#a87464',
      3,
    ) +
    shape('M0 286 H600 V400 H0 Z', '#4f7f92') +
    line('M0 306 H600 M220 306 Q300 392 380 306', '#f0ede2', 5),
  // The sun is drawn before the hills, which hide its lower part.
  field: () =>
    sky('#fbe3ba', '#cfe0e0') +
    clouds +
    disc(300, 206, 52, '#fff3d0') +
    shape('M0 238 Q150 178 330 222 Q470 190 600 226 V300 H0 Z', '#93ab86') +
    shape('M0 276 H600 V400 H0 Z', '#6f9a5f') +
    shape('M0 312 H600 V340 H0 Z M0 372 H600 V400 H0 Z', '#7ba66a') +
    line('M0 290 H600', '#f2f4e8', 4),
  // Three windows for each of four buildings, at y = 146, 180 and 214. The last row ends at 230,
  // above the tree tops.
  street: () =>
    sky('#e7e2ee', '#f6dfcd') +
    clouds +
    shape(
      'M0 172 H74 V120 H146 V196 H210 V92 H288 V176 H352 V132 H430 V196 H490 V110 H560 V172 H600 V300 H0 Z',
      '#b9b3c6',
    ) +
    [94, 228, 370, 508]
      .map((x) => [0, 1, 2].map((row) => box(x, 146 + row * 34, 26, 16, 2, '#dcd7e2')).join(''))
      .join('') +
    trees(240, '#83a08d') +
    shape('M0 286 H600 V400 H0 Z', '#90949c') +
    line('M30 344 H130 M200 344 H300 M370 344 H470 M540 344 H600', '#f1ece0', 7),
  // The wall starts at y = -200, like the sky of other scenes. The lamp hangs above the canvas and
  // so appears in portrait pictures.
  room: () =>
    box(0, -200, 600, 506, 0, '#dfe4dc') +
    line('M300 -200 V-96', '#8a7a63', 4) +
    shape('M252 -40 Q256 -98 300 -98 Q344 -98 348 -40 Z', '#cf7a55') +
    oval(300, -40, 48, 7, '#f7e6bd') +
    box(76, 54, 148, 168, 8, '#f6f5ee') +
    box(86, 64, 128, 148, 4, '#b9d3de') +
    shape('M86 212 L130 142 L164 180 L188 156 L214 184 V212 Z', '#8cae9a') +
    line('M150 64 V212 M86 138 H214', '#f6f5ee', 7) +
    box(420, 92, 108, 12, 3, '#b98d5f') +
    box(438, 58, 30, 34, 5, '#cf7a55') +
    shape('M440 58 Q430 18 452 30 Q462 6 470 36 Q482 30 466 58 Z', '#5f8a6c') +
    box(0, 290, 600, 110, 0, '#cfae86') +
    line('M0 326 H600 M0 364 H600', '#bf9c73', 3),
  // Stars take the place of the clouds. Four of the eleven have a negative y and lie in the upper
  // part for portraits.
  night: () =>
    sky('#33475f', '#1f2d42') +
    [
      [70, 60],
      [160, 110],
      [250, 44],
      [390, 90],
      [470, 40],
      [556, 116],
      [320, 130],
      [150, -60],
      [236, -128],
      [352, -36],
      [430, -104],
    ]
      .map(([x = 0, y = 0]) => disc(x, y, 2.5, '#f6efd2'))
      .join('') +
    disc(500, 82, 26, '#f3ead0') +
    shape('M0 232 L110 130 L200 210 L312 110 L430 220 L520 160 L600 214 V300 H0 Z', '#2a3c52') +
    trees(222, '#1f3440') +
    shape('M0 292 Q200 272 400 292 Q520 300 600 286 V400 H0 Z', '#3c5046') +
    oval(300, 322, 190, 42, '#5d6144'),
} satisfies Record<string, () => string>;

export type Scene = keyof typeof SCENES;

export const scene = (name: Scene) => SCENES[name]();

function sky(low: string, high: string) {
  // The id comes from the lower color, "skyf6dcc0" for the lake. Scenes that may share a document
  // need different lower colors, or one would get the other's gradient.
  const id = `sky${low.slice(1)}`;
  // The rectangle spans y = -200 to 300. The gradient starts at 0.4 of its 500, which is y = 0, so
  // the part above the canvas has the plain upper color.
  return `<linearGradient id="${id}" x1="0" y1="0.4" x2="0" y2="1"><stop offset="0" stop-color="${high}"/><stop offset="1" stop-color="${low}"/></linearGradient><rect y="-200" width="600" height="500" fill="url(#${id})"/>`;
}

function trees(top: number, color: string) {
  // Seventeen trees at steps of 38 cover the width of 600.
  const row = Array.from({ length: 17 }, (_, at) => {
    const x = at * 38 - 8;
    // The remainder varies the heights between 46 and 79 without chance, so a scene looks the same
    // each time. With top = 214, the first tree gets 46 + 10 = 56 and the next 46 + 5 = 51.
    const height = 46 + ((at * 29 + top) % 34);
    const y = top + 76 - height;
    return `M${x} ${top + 80} L${x + 17} ${y} L${x + 34} ${top + 80} Z`;
  });
  // The strip starts 4 above the feet of the trees, so no gap shows between them.
  return shape(row.join(' '), color) + box(0, top + 76, 600, 30, 0, color);
}
