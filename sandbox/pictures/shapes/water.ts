/*
 * Draws boats, paddles, swimming and fishing gear as SVG strings, with most colors taken from the
 * palette `p`. Later fragments cover earlier ones, which is how shading, trim and fittings end up
 * on top. Long objects are laid out along x or y 200 and then tilted about the canvas center by
 * `turn`, so their parts stay aligned at any angle.
 */
import type { Drawing } from '../paint';
import { box, disc, line, mirrored, oval, shape, turn } from '../svg';

export const water = {
  // Hull and paddle have separate turns, -24 and 52 degrees, so either angle can change alone. The
  // blades at 48 and 352 lie equally far from the center at 200, which keeps the paddle balanced
  // across the boat.
  kayak: (p) =>
    turn(
      -24,
      shape(
        'M14 200 Q110 140 200 140 Q290 140 386 200 Q290 258 200 258 Q110 258 14 200 Z',
        p.main,
      ) +
        shape(
          'M14 200 Q110 218 200 218 Q290 218 386 200 Q290 258 200 258 Q110 258 14 200 Z',
          p.dark,
        ) +
        oval(200, 186, 66, 28, p.rubber) +
        oval(206, 190, 44, 18, p.accent) +
        line('M60 190 H116 M284 190 H340', p.light, 7) +
        line('M92 182 L110 198 M290 198 L308 182', p.accentDark, 5),
    ) +
    turn(
      52,
      line('M40 200 H360', p.rubber, 8) +
        oval(48, 200, 40, 17, p.accent) +
        oval(352, 200, 40, 17, p.accent),
    ),
  paddleboard: (p) =>
    turn(
      18,
      shape(
        'M200 30 Q272 110 266 230 Q262 340 200 366 Q138 340 134 230 Q128 110 200 30 Z',
        p.main,
      ) +
        shape('M200 30 Q272 110 266 230 Q262 340 200 366 Z', p.light) +
        shape('M146 176 H255 Q262 300 200 340 Q138 300 146 176 Z', p.rubber) +
        line('M172 96 L228 96 M166 120 L234 120', p.accent, 9) +
        line('M164 216 H236 M164 244 H236 M170 272 H230', '#5a626b', 4),
    ),
  paddle: (p) =>
    turn(
      -42,
      line('M70 200 H330', p.rubber, 11) +
        shape('M96 200 Q70 152 10 168 Q-6 200 10 232 Q70 248 96 200 Z', p.main) +
        shape('M304 200 Q330 152 390 168 Q406 200 390 232 Q330 248 304 200 Z', p.main) +
        line('M20 200 H84 M316 200 H380', p.light, 5) +
        box(186, 190, 28, 20, 5, p.accent),
    ),
  // The dark path retraces the right half of the outline from the center line x 200, so changes to
  // the silhouette belong in both paths. The buckles are centered on their straps: 211 plus half
  // of 18 is 220, and 263 plus 9 is 272.
  lifeVest: (p) =>
    shape(
      'M132 78 Q152 128 200 148 Q248 128 268 78 L302 108 Q290 156 304 196 V306 Q304 326 284 326 H116 Q96 326 96 306 V196 Q110 156 98 108 Z',
      p.main,
    ) +
    shape(
      'M200 148 Q248 128 268 78 L302 108 Q290 156 304 196 V306 Q304 326 284 326 H200 Z',
      p.dark,
    ) +
    line('M200 150 V324', p.metal, 5) +
    line('M100 220 H300 M100 272 H300', p.accent, 13) +
    mirrored(box(172, 211, 20, 18, 4, p.rubber)) +
    mirrored(box(172, 263, 20, 18, 4, p.rubber)),
  swimGoggles: (p) =>
    line('M62 196 Q18 168 54 140 M338 196 Q382 168 346 140 M54 140 Q200 70 346 140', p.rubber, 12) +
    mirrored(
      shape('M60 196 Q64 150 122 152 Q182 156 182 196 Q176 246 118 244 Q66 240 60 196 Z', p.main),
    ) +
    mirrored(
      shape('M78 196 Q82 168 122 168 Q166 172 166 196 Q160 230 118 228 Q82 226 78 196 Z', p.light),
    ) +
    mirrored(line('M98 196 Q102 184 118 182', '#ffffff', 6)) +
    line('M180 196 Q200 180 220 196', p.accent, 11),
  // The darker line is 4 wide on a rod of 6, leaving a rim of the main color on each side. The
  // rings sit at y 210, below the rod, and turn with it.
  rod: (p) =>
    turn(
      -50,
      line('M20 200 H120', p.wood, 15) +
        line('M120 200 H392', p.main, 6) +
        line('M250 200 H392', p.dark, 4) +
        [180, 236, 290, 342, 386].map((x) => disc(x, 210, 6, p.metalDark)).join('') +
        box(104, 190, 34, 20, 6, p.accent) +
        line('M122 210 V226', p.metalDark, 9) +
        disc(122, 246, 26, p.metalDark) +
        disc(122, 246, 15, p.accent) +
        line('M122 246 L152 268', p.metal, 7) +
        disc(154, 270, 8, p.rubber),
    ),
  reel: (p) =>
    line('M200 84 V140 M150 80 H250', p.metalDark, 15) +
    disc(196, 214, 84, p.main) +
    disc(196, 214, 62, p.dark) +
    disc(196, 214, 44, p.metal) +
    disc(196, 214, 18, p.accent) +
    line('M196 214 L306 268', p.metal, 13) +
    disc(308, 270, 20, p.rubber) +
    line('M118 178 Q78 214 124 262', p.metal, 7),
  // Each hook is a shank with two barbs curving out from its foot. For x = 150 it drops from y 250
  // to 284, then bends to 170 and to 130 at y 296.
  lure: (p) =>
    shape('M58 206 Q118 138 222 156 Q290 166 330 208 Q280 246 210 252 Q110 256 58 206 Z', p.main) +
    shape('M58 206 Q150 226 330 208 Q280 246 210 252 Q110 256 58 206 Z', '#f4f2e9') +
    line('M140 168 L156 196 M170 162 L186 194 M202 160 L216 194 M234 164 L246 194', p.dark, 7) +
    disc(100, 194, 13, '#ffffff') +
    disc(100, 194, 7, '#23262a') +
    line('M58 206 L36 200', p.metalDark, 5) +
    [150, 250]
      .map((x) =>
        line(
          `M${x} 250 V284 Q${x} 306 ${x + 20} 296 M${x} 284 Q${x} 306 ${x - 20} 296`,
          p.metalDark,
          5,
        ),
      )
      .join('') +
    shape('M330 208 L364 186 L358 228 Z', p.accent),
  // The latches span y 170 to 208 and come after the band at 178 to 190, so they appear to clasp
  // lid and body across it.
  tackleBox: (p) =>
    line('M158 132 Q158 96 200 96 Q242 96 242 132', p.rubber, 13) +
    box(66, 130, 268, 66, 18, p.light) +
    box(66, 182, 268, 126, 18, p.main) +
    box(66, 262, 268, 46, 18, p.dark) +
    box(66, 178, 268, 12, 0, p.accent) +
    mirrored(box(118, 170, 30, 38, 7, p.metal)) +
    box(176, 224, 48, 22, 7, p.accent),
} satisfies Record<string, Drawing>;
