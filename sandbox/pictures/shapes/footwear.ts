/*
 * Builds pictures of shoes as strings of SVG markup. Each entry takes a palette `p` and joins
 * fragments with `+`, and since SVG paints in document order, a later fragment covers an earlier
 * one. Colors read from `p` follow the palette, while hex literals stay fixed in whatever palette
 * is passed. The closing `satisfies` checks the entries against `Drawing` and types `p`, yet keeps
 * the exact keys for callers.
 */
import type { Drawing } from '../paint';
import { box, disc, line, shape } from '../svg';

export const footwear = {
  runningShoe: (p) =>
    shape(
      'M52 246 Q40 170 74 142 Q100 168 140 160 L182 132 Q240 194 316 208 Q362 218 358 256 Z',
      p.main,
    ) +
    shape('M52 246 Q48 200 58 166 Q96 214 152 224 Q250 232 358 240 V256 Z', p.dark) +
    shape('M42 244 Q180 262 366 244 Q374 286 340 290 H76 Q40 286 42 244 Z', '#f6f6f3') +
    line('M58 276 H346', p.accent, 9) +
    line('M176 150 L152 172 M198 168 L174 190 M222 184 L200 204', '#ffffff', 8) +
    line('M94 226 Q150 190 214 224', p.accent, 11),
  // The lugs start at y 268, inside the sole that ends at 274, so no gap shows. Each is 26 wide
  // from `x - 8`: 58 gives 50 to 76.
  trailShoe: (p) =>
    shape(
      'M56 244 Q42 168 72 136 Q104 160 142 150 L188 126 Q242 190 318 206 Q360 216 356 252 Z',
      p.main,
    ) +
    shape('M266 196 Q342 204 356 252 H244 Q246 214 266 196 Z', p.dark) +
    line('M184 144 L158 170 M206 164 L182 188 M230 180 L208 204', p.accent, 8) +
    shape('M46 242 H362 L360 274 H50 Z', p.accentDark) +
    [58, 98, 138, 178, 218, 258, 298, 334]
      .map((x) => box(x - 8, 268, 26, 22, 4, p.rubber))
      .join(''),
  sneaker: (p) =>
    shape(
      'M92 90 Q140 106 186 92 L206 166 Q262 204 322 212 Q346 224 344 260 H86 Q72 170 92 90 Z',
      p.main,
    ) +
    shape('M92 90 Q140 106 186 92 L190 112 Q140 126 89 112 Z', p.accent) +
    shape('M262 204 Q330 206 344 260 H246 Q240 224 262 204 Z', '#f4f3ef') +
    line('M178 128 H206 M184 152 H212 M198 176 H228 M218 196 H248', '#ffffff', 8) +
    disc(130, 162, 25, '#f4f3ef') +
    disc(130, 162, 15, p.accent) +
    shape('M76 252 H352 Q356 292 330 292 H94 Q72 290 76 252 Z', '#f4f3ef') +
    line('M80 268 H348', p.accent, 6),
  // Treads are 32 wide and mostly 42 apart. The jump from 138 to 226 leaves 56 units free between
  // heel and forefoot.
  boot: (p) =>
    shape('M108 66 H214 L218 176 Q276 198 322 212 Q350 226 344 264 H100 Q92 160 108 66 Z', p.main) +
    shape('M100 226 Q200 222 344 244 V264 H100 Z', p.dark) +
    box(100, 60, 122, 30, 14, p.accent) +
    line('M182 114 H216 M182 140 H218 M186 166 H222 M202 188 H248', p.metal, 8) +
    shape('M90 258 H352 L350 284 H92 Z', p.rubber) +
    [96, 138, 226, 268, 310].map((x) => box(x, 278, 32, 20, 4, p.rubber)).join(''),
  sandal: (p) =>
    shape(
      'M54 250 Q60 224 110 228 Q220 250 328 232 Q364 232 360 262 Q350 292 300 290 H90 Q52 288 54 250 Z',
      p.rubber,
    ) +
    shape('M62 246 Q70 232 112 236 Q220 258 328 240 Q350 242 352 254 Q230 276 62 246 Z', p.wood) +
    line('M112 240 Q110 150 178 146 Q232 160 262 248', p.main, 24) +
    line('M112 190 Q76 186 78 238 M246 244 Q296 178 326 240', p.main, 20) +
    box(156, 136, 38, 26, 6, p.metal),
  // Each stud tapers downward: for x = 70 it spans 70 to 94 at the top and 76 to 88 at the tip.
  // The tops at y 262 tuck under the plate's edge at 264.
  cleat: (p) =>
    shape(
      'M56 240 Q44 172 74 144 Q104 172 144 162 L182 140 Q240 196 318 208 Q360 216 356 248 Z',
      p.main,
    ) +
    line('M96 232 Q170 170 230 218 M130 238 Q196 196 254 226', p.accent, 10) +
    line('M172 156 L150 176 M196 174 L174 194', '#ffffff', 7) +
    shape('M48 236 Q200 256 362 238 L358 264 H56 Z', p.dark) +
    [70, 104, 232, 272, 318]
      .map((x) => shape(`M${x} 262 H${x + 24} L${x + 18} 292 H${x + 6} Z`, p.accentDark))
      .join(''),
} satisfies Record<string, Drawing>;
