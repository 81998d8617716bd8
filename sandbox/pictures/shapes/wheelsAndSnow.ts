/*
 * Draws bicycles, a scooter and winter gear as SVG strings colored from a palette `p`. The local
 * `wheel` helper supplies the spoked wheels, and frames are painted over them. Its axle height is
 * fixed at y 256, so the frame paths must use that height and the same x values as the wheel
 * calls. Elsewhere, too, the order of the fragments decides what covers what.
 */
import type { Drawing } from '../paint';
import { box, disc, line, oval, ring, shape, turn } from '../svg';

/**
 * Strokes are centered on their radius, so half of `width` lies inside r. With r = 70 and width 9
 * the tire's inner edge is at 65.5; the rim, at 63.5 and 3 wide, reaches 65 and leaves a hairline
 * gap. Four lines across the full diameter make eight spokes. They must be turned about `x, 256`,
 * since the default center of 200,200 would throw them off the wheel. The hub comes last to cover
 * their crossing.
 */
const wheel = (x: number, r: number, tire: string, rim: string, width: number) =>
  ring(x, 256, r, tire, width) +
  ring(x, 256, r - width / 2 - 2, rim, 3) +
  [0, 45, 90, 135]
    .map((angle) => turn(angle, line(`M${x - r + 8} 256 H${x + r - 8}`, '#aab2ba', 2), x, 256))
    .join('') +
  disc(x, 256, 8, rim);

export const wheelsAndSnow = {
  // The frame starts at 104,256 and ends at 296,256, the centers of the two wheels. Moving a wheel
  // means moving these points as well.
  bicycle: (p) =>
    wheel(104, 70, p.rubber, p.metalDark, 9) +
    wheel(296, 70, p.rubber, p.metalDark, 9) +
    line('M104 256 L160 160 H262 L190 256 Z M160 160 L190 256 M262 160 L296 256', p.main, 12) +
    line('M158 160 L150 138 M262 160 L254 128', p.metalDark, 8) +
    line('M130 134 Q150 128 172 136', p.rubber, 14) +
    line('M254 128 L288 120 Q306 124 298 142', p.rubber, 9) +
    disc(190, 256, 17, p.accent) +
    line('M190 256 L206 288 M198 290 H216', p.rubber, 7),
  mountainBike: (p) =>
    wheel(100, 72, p.rubber, p.accent, 17) +
    wheel(300, 72, p.rubber, p.accent, 17) +
    line('M100 256 L158 184 L250 150 L188 256 Z M158 184 L188 256', p.main, 15) +
    line('M250 150 L272 200', p.dark, 17) +
    line('M272 200 L300 256', p.metalDark, 11) +
    line('M158 184 L146 152', p.metalDark, 9) +
    line('M124 148 L170 148', p.rubber, 14) +
    line('M250 150 L244 122 M220 118 L282 124', p.rubber, 10) +
    disc(188, 256, 19, p.metalDark) +
    line('M188 256 L172 288 M160 290 H182', p.rubber, 8),
  cycleHelmet: (p) =>
    shape('M62 236 Q58 112 200 104 Q334 108 344 232 Q300 250 214 246 Q110 246 62 236 Z', p.main) +
    shape('M200 104 Q334 108 344 232 Q300 250 214 246 Q250 180 200 104 Z', p.dark) +
    line(
      'M122 150 Q98 180 98 222 M176 130 Q152 172 154 226 M230 130 Q226 178 216 228 M282 152 Q284 190 274 226',
      p.accent,
      15,
    ) +
    line('M112 244 L154 310 L196 246 M154 310 H176', p.rubber, 7),
  scooter: (p) =>
    disc(96, 296, 30, p.rubber) +
    disc(96, 296, 13, p.metal) +
    disc(306, 296, 30, p.rubber) +
    disc(306, 296, 13, p.metal) +
    shape('M88 262 H252 L276 290 H120 Q96 288 88 262 Z', p.main) +
    line('M272 284 L240 96', p.metalDark, 13) +
    line('M262 226 L250 156', p.accent, 13) +
    line('M204 100 L276 90', p.rubber, 15),
  // Trim is offset from each ski's left edge, 146 or 214, so both skis match. The pole turns about
  // its own point 304,200 instead of the canvas center; it therefore tilts in place and crosses
  // over the skis.
  skis: (p) =>
    turn(
      12,
      box(146, 70, 34, 272, 10, p.main) +
        shape('M146 84 Q146 40 163 30 Q180 40 180 84 Z', p.main) +
        box(214, 70, 34, 272, 10, p.main) +
        shape('M214 84 Q214 40 231 30 Q248 40 248 84 Z', p.main) +
        [146, 214]
          .map(
            (x) =>
              box(x, 96, 34, 46, 0, p.accent) +
              box(x, 290, 34, 22, 0, p.dark) +
              box(x + 5, 184, 24, 62, 6, p.rubber) +
              box(x + 9, 196, 16, 14, 3, p.metal),
          )
          .join(''),
    ) +
    turn(
      -24,
      line('M304 80 V330', p.metal, 6) +
        line('M304 80 V116', p.rubber, 12) +
        oval(304, 314, 16, 6, p.accent),
      304,
      200,
    ),
  // Rounding of 54 is half the width of 108, which makes the ends of the board fully round. The
  // colored bands share the slanted edge from 146,214 to 254,150, so they meet without a gap. Each
  // strap arches above its binding: for y = 132 it starts at 126 and peaks at 118.
  snowboard: (p) =>
    turn(
      24,
      box(146, 28, 108, 344, 54, p.main) +
        shape('M146 82 Q146 28 200 28 Q254 28 254 82 V150 L146 214 Z', p.light) +
        shape('M146 214 L254 150 V190 L146 254 Z', p.accent) +
        [132, 262]
          .map(
            (y) =>
              box(158, y, 84, 26, 10, p.rubber) +
              line(`M166 ${y - 6} Q200 ${y - 22} 234 ${y - 6}`, '#59616a', 9),
          )
          .join(''),
    ),
  sled: (p) =>
    shape('M40 214 Q44 168 88 172 L348 218 Q368 254 336 276 H112 Q44 276 40 214 Z', p.main) +
    shape('M70 238 Q200 262 350 244 Q356 264 336 276 H112 Q76 272 70 238 Z', p.dark) +
    shape('M96 196 L318 232 Q232 246 128 232 Q102 222 96 196 Z', p.light) +
    line('M58 190 Q20 250 60 312', p.accent, 7) +
    line('M48 312 H76', p.wood, 13),
  skiGoggles: (p) =>
    line('M72 186 L22 172 M328 186 L378 172', p.accent, 34) +
    shape(
      'M66 168 Q72 122 200 122 Q328 122 334 168 Q342 262 270 262 Q232 262 218 232 Q200 214 182 232 Q168 262 130 262 Q58 262 66 168 Z',
      p.rubber,
    ) +
    shape(
      'M84 172 Q90 142 200 142 Q310 142 316 172 Q320 242 268 242 Q240 242 230 216 Q200 190 170 216 Q160 242 132 242 Q80 242 84 172 Z',
      p.main,
    ) +
    shape('M96 180 Q102 156 196 154 L150 228 Q96 236 96 180 Z', p.light),
  // The posts end at y 292 and the runner's upper edge is at 293; the round line caps close that
  // gap.
  iceSkate: (p) =>
    shape('M128 74 H222 V178 Q276 206 312 216 Q334 230 326 262 H128 Z', p.main) +
    shape('M128 214 Q210 244 330 242 L326 262 H128 Z', p.rubber) +
    shape('M128 74 H222 V102 H128 Z', p.accent) +
    line('M178 126 H220 M180 152 H222 M186 178 H232 M202 200 H256', p.dark, 7) +
    line('M150 262 V292 M286 262 V292', p.metalDark, 11) +
    line('M118 298 H322 Q346 296 350 280', p.metal, 10),
} satisfies Record<string, Drawing>;
