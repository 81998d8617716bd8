/*
 * Draws clothes and accessories as SVG markup, one function per product, in the colors of the
 * paint it receives. The drawings share a canvas of 400 by 400 with the middle at x = 200. Parts
 * are joined from back to front, so a later part covers an earlier one. Symmetrical details are
 * given for one side, and `mirrored` adds the other.
 */
import type { Drawing } from '../paint';
import { box, disc, line, mirrored, oval, shape } from '../svg';

/** The outline of clothes with long sleeves. */
const LONG =
  'M146 82 Q200 108 254 82 L300 102 Q326 118 336 160 L366 292 L316 306 L286 196 V328 H114 V196 L84 306 L34 292 L64 160 Q74 118 100 102 Z';

/**
 * `satisfies` checks that every entry is a drawing but keeps the exact keys, from which the type
 * of shape names is built.
 */
export const apparel = {
  // The darker sleeve ends reuse corners of the main outline, such as (308, 218) and (362, 186),
  // so both paths must change together.
  tee: (p) =>
    shape(
      'M146 82 Q200 116 254 82 L312 108 L362 186 L308 218 L284 186 V328 H116 V186 L92 218 L38 186 L88 108 Z',
      p.main,
    ) +
    shape('M284 186 L308 218 L362 186 L338 150 Z M116 186 L92 218 L38 186 L62 150 Z', p.dark) +
    line('M146 82 Q200 116 254 82', p.light, 10) +
    disc(200, 190, 30, p.accent) +
    shape('M176 204 L194 174 L206 190 L214 180 L226 204 Z', '#ffffff'),
  // The last line draws a 1 as the number on the shirt, in white whatever the paint is.
  jersey: (p) =>
    shape(
      'M150 80 L200 122 L250 80 L310 106 L344 190 L290 212 L284 190 V330 H116 V190 L110 212 L56 190 L90 106 Z',
      p.main,
    ) +
    line('M150 80 L200 122 L250 80', p.accent, 12) +
    mirrored(line('M62 186 L108 206', p.accent, 11)) +
    mirrored(line('M128 196 V328', p.accent, 9)) +
    line('M184 176 L206 164 V262 M182 262 H230', '#ffffff', 17),
  // The hood goes over the body and its opening over the hood. The waistband ends at y = 308 + 20
  // = 328, the hem of the shared outline.
  hoodie: (p) =>
    shape(LONG, p.main) +
    shape('M132 96 Q136 42 200 40 Q264 42 268 96 Q240 136 200 138 Q160 136 132 96 Z', p.dark) +
    oval(200, 92, 42, 30, p.rubber) +
    shape('M146 240 H254 L274 300 H126 Z', p.dark) +
    line('M180 132 V186 M220 132 V178', p.accent, 6) +
    box(112, 308, 176, 20, 4, p.light) +
    mirrored(line('M38 284 L86 298', p.light, 13)),
  // The dark half repeats the right side of `LONG` point by point. A change to that outline must
  // be made here too, or the shading will stick out.
  jacket: (p) =>
    shape(LONG, p.main) +
    shape(
      'M200 96 Q228 96 254 82 L300 102 Q326 118 336 160 L366 292 L316 306 L286 196 V328 H200 Z',
      p.dark,
    ) +
    shape('M146 82 Q200 108 254 82 L246 52 Q200 68 154 52 Z', p.accent) +
    shape(
      'M100 102 L146 82 Q200 108 254 82 L300 102 Q318 112 327 134 L296 158 H104 L73 134 Q82 112 100 102 Z',
      p.accent,
    ) +
    line('M200 70 V326', p.metal, 6) +
    mirrored(line('M136 236 L168 256', p.rubber, 7)),
  // The seams are drawn for the left side and mirrored. The zip comes last and covers the middle,
  // where the two sides leave a gap between 196 and 204.
  puffer: (p) =>
    shape(LONG, p.main) +
    mirrored(
      line(
        'M112 150 H196 M112 190 H196 M114 230 H196 M114 270 H196 M114 306 H196 M70 146 L108 164 M58 192 L106 206 M48 240 L96 254',
        p.dark,
        6,
      ),
    ) +
    shape('M146 84 Q200 110 254 84 L250 48 Q200 64 150 48 Z', p.light) +
    line('M200 64 V326', p.accent, 8),
  // The dark right leg has the same points as the main outline from x = 200 on, which gives
  // shading without a visible edge outside.
  pants: (p) =>
    shape('M116 62 H284 L300 338 H222 L200 160 L178 338 H100 Z', p.main) +
    shape('M200 62 H284 L300 338 H222 L200 160 Z', p.dark) +
    box(114, 56, 172, 28, 6, p.accentDark) +
    box(188, 60, 24, 20, 4, p.metal) +
    line('M124 102 Q150 116 154 86 M276 102 Q250 116 246 86', p.light, 5) +
    box(102, 206, 42, 54, 6, p.light),
  shorts: (p) =>
    shape('M96 104 H304 L336 286 H222 L200 206 L178 286 H64 Z', p.main) +
    shape('M200 104 H304 L336 286 H222 L200 206 Z', p.dark) +
    box(94, 98, 212, 30, 8, p.light) +
    line('M190 128 L182 166 M210 128 L218 160', p.accent, 6) +
    mirrored(line('M90 150 L74 284', p.accent, 12)),
  leggings: (p) =>
    shape(
      'M134 56 H266 Q284 146 262 222 L254 342 H216 L200 164 L184 342 H146 L138 222 Q116 146 134 56 Z',
      p.main,
    ) +
    shape('M200 56 H266 Q284 146 262 222 L254 342 H216 L200 164 Z', p.dark) +
    box(130, 50, 140, 48, 8, p.light) +
    mirrored(line('M136 120 Q128 170 146 222', p.accent, 7)),
  // The brim is drawn after the dome and covers its lower edge. It reaches out to x = 384 on one
  // side, so the cap is seen turned to the right.
  cap: (p) =>
    shape('M84 220 Q82 104 194 100 Q302 106 300 222 Z', p.main) +
    shape('M194 100 Q302 106 300 222 H210 Q232 150 194 100 Z', p.dark) +
    shape(
      'M78 214 Q190 196 302 214 Q372 222 384 258 Q316 234 196 240 Q110 246 78 214 Z',
      p.accent,
    ) +
    disc(194, 100, 9, p.accent) +
    oval(152, 172, 25, 20, '#f6f4ec'),
  // The bobble comes first, so that the hat hides its lower part. The ribs use the main color to
  // stand out from the light cuff.
  beanie: (p) =>
    disc(200, 84, 32, p.accent) +
    shape('M88 246 Q84 102 200 98 Q316 102 312 246 Z', p.main) +
    line(
      'M134 130 Q116 176 118 232 M178 112 Q166 170 166 232 M222 112 Q234 170 234 232 M266 130 Q284 176 282 232',
      p.dark,
      6,
    ) +
    box(76, 228, 248, 74, 24, p.light) +
    line(
      'M110 246 V284 M146 246 V284 M182 246 V284 M218 246 V284 M254 246 V284 M290 246 V284',
      p.main,
      6,
    ),
  // One glove spans x = 32 to 172. Its mirror image spans 228 to 368, so the pair doesn't overlap.
  gloves: (p) =>
    mirrored(
      shape(
        'M70 330 L76 236 Q34 220 32 176 Q44 160 60 176 L78 198 L82 100 Q92 84 106 100 L110 164 L114 84 Q126 68 140 84 L140 164 L148 96 Q160 82 172 98 L168 236 L166 330 Z',
        p.main,
      ) +
        box(66, 278, 104, 54, 10, p.accent) +
        line('M92 222 H152', p.dark, 8),
    ),
  // The same sock twice, the second moved by (84, 22) and in front. Its offset also selects the
  // color: x = 0 counts as false and gives the dark sock behind, so the first offset must keep x =
  // 0.
  socks: (p) =>
    [
      [0, 0],
      [84, 22],
    ]
      .map(
        ([x = 0, y = 0]) =>
          `<g transform="translate(${x} ${y})">${shape('M96 62 H176 V196 Q232 236 264 256 Q282 282 258 306 Q236 318 206 304 L110 246 Q92 232 94 196 Z', x ? p.main : p.dark)}${box(94, 56, 84, 34, 8, p.accent)}${line('M98 116 H174 M98 136 H174', p.light, 7)}${shape('M232 240 Q282 262 270 292 Q256 318 222 310 Q214 270 232 240 Z', p.accent)}</g>`,
      )
      .join(''),
  // The side pieces come first, to end behind the frame. The dark glass leaves a rim of the main
  // color around it, and the bridge is drawn over both halves.
  sunglasses: (p) =>
    line('M60 176 L30 150 M340 176 L370 150', p.dark, 12) +
    mirrored(shape('M54 168 Q116 150 184 170 Q188 240 128 246 Q66 246 54 168 Z', p.main)) +
    mirrored(shape('M68 180 Q118 166 170 182 Q170 228 128 232 Q78 230 68 180 Z', '#39434d')) +
    mirrored(line('M88 192 Q98 186 112 186', '#8fa0af', 8)) +
    line('M182 180 Q200 166 218 180', p.accent, 11),
} satisfies Record<string, Drawing>;
