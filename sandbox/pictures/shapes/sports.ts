/*
 * Draws balls, rackets and fitness equipment as SVG strings from a palette `p`. Fragments run from
 * back to front, so shading lies over the base shape and seams or trim lie over the shading.
 * Whatever stands inside a `turn` tilts as one piece; a ball added after it keeps plain canvas
 * coordinates. Many coordinates are repeated between a fill and the line that edges it, so such
 * pairs have to be moved together.
 */
import type { Drawing } from '../paint';
import { box, disc, line, mirrored, oval, shape, turn } from '../svg';

export const sports = {
  // The shading is a crescent between two arcs with the same end points. The first follows the
  // ball's rim at radius 132; the second returns at radius 190, which is flatter and passes the
  // middle height at about x 253. The crescent is thus about 79 wide there. A larger second radius
  // widens it, and 132 would close it completely.
  basketball: (p) =>
    disc(200, 200, 132, p.main) +
    shape('M200 68 A132 132 0 0 1 200 332 A190 190 0 0 0 200 68 Z', p.dark) +
    line(
      'M200 68 V332 M68 200 H332 M108 108 Q172 200 108 292 M292 108 Q228 200 292 292',
      p.rubber,
      7,
    ),
  football: (p) =>
    turn(
      -28,
      shape('M42 200 Q110 98 200 98 Q290 98 358 200 Q290 302 200 302 Q110 302 42 200 Z', p.main) +
        shape('M42 200 Q200 240 358 200 Q290 302 200 302 Q110 302 42 200 Z', p.dark) +
        mirrored(line('M96 142 Q118 200 96 258', '#f6f4ee', 13)) +
        line('M152 176 H248 M168 164 V188 M192 164 V188 M216 164 V188 M236 164 V188', '#f6f4ee', 7),
    ),
  // The outer patches are subpaths of one path, so they share a fill. Each seam runs from a corner
  // of the central pentagon to a corner of an outer patch, such as 246,186 to 294,166; moving a
  // patch detaches its seam.
  soccerBall: (p) =>
    disc(200, 200, 132, '#f5f5f2') +
    shape('M200 68 A132 132 0 0 1 200 332 A176 176 0 0 0 200 68 Z', '#dfe1df') +
    shape('M200 152 L246 186 L228 240 H172 L154 186 Z', p.main) +
    shape(
      'M200 68 L238 92 L200 118 L162 92 Z M326 160 L330 214 L296 202 L294 166 Z M74 160 L70 214 L104 202 L106 166 Z M140 318 L118 278 L150 268 L176 290 L172 328 Z M260 318 L282 278 L250 268 L224 290 L228 328 Z',
      p.main,
    ) +
    line(
      'M200 118 V152 M246 186 L294 166 M228 240 L250 268 M172 240 L150 268 M154 186 L106 166',
      '#b9bdbc',
      5,
    ),
  // The first two seam curves repeat the inner edges of the colored panels exactly and are painted
  // afterwards, so they cover those edges.
  volleyball: (p) =>
    disc(200, 200, 132, '#f4f2ea') +
    shape('M200 68 Q142 140 162 326 A132 132 0 0 1 104 110 Q150 70 200 68 Z', p.main) +
    shape('M300 114 Q222 168 200 332 A132 132 0 0 0 300 114 Z', p.accent) +
    line(
      'M200 68 Q142 140 162 326 M300 114 Q222 168 200 332 M250 78 Q190 160 184 330',
      '#c2c2b8',
      5,
    ),
  baseball: (p) =>
    disc(200, 200, 126, '#f7f5ef') +
    shape('M200 74 A126 126 0 0 1 200 326 A180 180 0 0 0 200 74 Z', '#e4e1d8') +
    mirrored(
      line('M112 112 Q164 200 112 288', p.main, 6) +
        line('M122 140 L142 132 M132 172 L154 168 M134 204 L156 206 M130 236 L150 242', p.main, 5),
    ),
  // The ball stays outside the `turn`, so 292,296 is its real place on the canvas. Moved inside,
  // it would swing around the center with the bat.
  bat: (p) =>
    turn(
      -46,
      shape('M38 178 Q30 200 38 222 L200 218 L344 210 V190 L200 182 Z', p.main) +
        shape('M36 200 L344 200 V210 L200 218 L38 222 Z', p.dark) +
        box(250, 188, 94, 24, 6, p.rubber) +
        box(342, 182, 16, 36, 7, p.rubber) +
        box(104, 180, 66, 40, 0, p.accent),
    ) +
    disc(292, 296, 34, '#f7f5ef') +
    line('M274 278 Q292 296 276 318 M310 278 Q294 296 308 318', '#b5363a', 4),
  ballGlove: (p) =>
    shape(
      'M84 300 Q46 232 70 154 Q80 132 96 146 L106 172 Q98 96 124 84 Q144 80 148 104 L156 164 Q156 78 184 72 Q206 72 206 98 L208 164 Q216 84 242 84 Q264 86 260 112 L252 184 Q284 132 318 142 Q338 156 322 188 Q302 234 276 286 Q244 338 170 338 Q110 338 84 300 Z',
      p.main,
    ) +
    shape('M110 286 Q86 222 122 196 Q186 168 254 210 Q250 268 216 300 Q158 322 110 286 Z', p.dark) +
    shape('M208 164 L252 184 L262 128 Q236 122 214 132 Z', p.accent) +
    disc(180, 246, 42, '#f7f5ef') +
    line('M158 222 Q180 246 160 272 M202 222 Q182 246 200 272', '#b5363a', 4),
  // The strings are cut to the oval head with the ellipse equation. At x = 150 the root is about
  // 0.62, times 92 gives 57, so the string runs from y 83 to 181, just inside the edge at 78 and
  // 186. The factors 92 and 62 and the offsets 140 and 124 keep the ends off the frame. An x
  // further than 64 from 200, or a y further than 86 from 132, would make the root NaN and break
  // the path.
  racket: (p) =>
    turn(
      32,
      oval(200, 132, 78, 100, p.main) +
        oval(200, 132, 64, 86, '#f2f3f0') +
        [150, 168, 186, 204, 222, 240]
          .map((x) =>
            line(
              `M${x} ${140 - Math.sqrt(1 - ((x - 200) / 64) ** 2) * 92} V${124 + Math.sqrt(1 - ((x - 200) / 64) ** 2) * 92}`,
              '#b7bdc1',
              2,
            ),
          )
          .join('') +
        [68, 88, 108, 128, 148, 168, 188]
          .map((y) =>
            line(
              `M${200 - Math.sqrt(1 - ((y - 132) / 86) ** 2) * 62} ${y} H${200 + Math.sqrt(1 - ((y - 132) / 86) ** 2) * 62}`,
              '#b7bdc1',
              2,
            ),
          )
          .join('') +
        line('M164 218 L192 270 M236 218 L208 270', p.dark, 11) +
        box(186, 266, 28, 100, 8, p.accent),
    ) +
    disc(104, 306, 32, '#cfdc55') +
    line('M80 290 Q104 300 108 334', '#f7f9e4', 4),
  // The pairs are inferred as plain number arrays, so under strict index checks x and y could be
  // undefined. The defaults of 0 settle the type; both numbers are present in each pair, so they
  // don't come into play.
  pickleballPaddle: (p) =>
    turn(
      28,
      box(128, 50, 144, 190, 50, p.main) +
        shape('M128 150 L272 92 V148 L128 206 Z', p.accent) +
        shape('M164 238 H236 L218 268 H182 Z', p.dark) +
        box(182, 262, 36, 96, 10, p.rubber),
    ) +
    disc(104, 300, 36, '#e8d34f') +
    [
      [92, 288],
      [116, 290],
      [104, 310],
      [86, 308],
      [122, 310],
    ]
      .map(([x = 0, y = 0]) => disc(x, y, 4, '#a8952b'))
      .join(''),
  // The shafts end between y 130 and 136. The bag and then its collar, from 118 to 144, are
  // painted later and hide those ends.
  golfClubs: (p) =>
    line('M176 132 L164 60 M200 130 V52 M226 132 L240 62 M250 136 L276 82', p.metalDark, 7) +
    oval(158, 56, 26, 17, p.rubber) +
    oval(202, 46, 27, 17, p.accent) +
    oval(250, 58, 25, 16, p.rubber) +
    shape('M272 76 L302 62 L298 92 L278 96 Z', p.metal) +
    shape('M142 126 H262 L250 316 Q248 330 232 330 H170 Q154 330 152 316 Z', p.main) +
    shape('M204 126 H262 L250 316 Q248 330 232 330 H204 Z', p.dark) +
    box(134, 118, 136, 26, 10, p.accent) +
    box(168, 196, 68, 84, 14, p.light) +
    line('M262 156 Q312 212 252 276', p.rubber, 10),
  // Balls of radius 38 stand 76 apart and so just touch. They reach down to y 228, and the strip
  // painted last, from 216, hides their lowest 12 units so that they seem to sit in the box.
  golfBalls: (p) =>
    box(76, 216, 248, 96, 12, p.main) +
    box(76, 268, 248, 44, 12, p.dark) +
    [124, 200, 276]
      .map(
        (x) =>
          disc(x, 190, 38, '#f6f6f3') +
          disc(x - 10, 178, 4, '#dcdedc') +
          disc(x + 6, 182, 4, '#dcdedc') +
          disc(x - 2, 196, 4, '#dcdedc') +
          disc(x + 16, 196, 4, '#dcdedc'),
      )
      .join('') +
    box(76, 216, 248, 22, 8, p.accent),
  // The two outlines are written as raw `rect` elements because `box` can only fill. The first
  // repeats the board's position, size and rounding, and its stroke is centered on that edge, with
  // 5.5 units on either side.
  hoop: (p) =>
    line('M200 190 V340', p.metalDark, 17) +
    box(132, 326, 136, 20, 8, p.rubber) +
    box(78, 54, 244, 156, 12, '#f3f4f2') +
    `<rect x="78" y="54" width="244" height="156" rx="12" fill="none" stroke="${p.main}" stroke-width="11"/>` +
    `<rect x="158" y="114" width="84" height="62" fill="none" stroke="${p.accent}" stroke-width="7"/>` +
    line('M146 190 H254', '#d3673f', 11) +
    line(
      'M152 196 L172 250 M248 196 L228 250 M176 196 L212 250 M224 196 L188 250 M172 250 H228',
      '#cfd3d5',
      4,
    ),
  dumbbell: (p) =>
    turn(
      -20,
      box(126, 186, 148, 28, 10, p.metal) +
        line(
          'M160 190 V210 M180 190 V210 M200 190 V210 M220 190 V210 M240 190 V210',
          p.metalDark,
          3,
        ) +
        mirrored(
          box(44, 130, 44, 140, 16, p.dark) +
            box(80, 114, 52, 172, 18, p.main) +
            box(80, 114, 16, 172, 8, p.accent),
        ),
    ),
  // The crescent shading follows the body's circle, centered at y 236: its ends at 140 and 332 are
  // 236 minus and plus 96.
  kettlebell: (p) =>
    line('M146 178 Q128 76 200 76 Q272 76 254 178', p.dark, 27) +
    disc(200, 236, 96, p.main) +
    shape('M200 140 A96 96 0 0 1 200 332 A150 150 0 0 0 200 140 Z', p.dark) +
    box(150, 318, 100, 16, 8, p.rubber) +
    disc(190, 238, 36, p.accent),
  yogaMat: (p) =>
    shape('M104 286 L118 118 H308 L352 312 H128 Z', p.light) +
    shape('M104 286 L118 118 H172 L170 312 H128 Q104 310 104 286 Z', p.main) +
    oval(142, 114, 34, 17, p.dark) +
    box(108, 112, 68, 196, 30, p.main) +
    oval(142, 306, 34, 17, p.dark) +
    oval(142, 306, 20, 9, p.light) +
    line('M108 166 H176 M108 250 H176', p.accent, 11),
  treadmill: (p) =>
    shape('M66 292 L332 260 L350 294 L88 330 Q66 326 66 292 Z', p.rubber) +
    shape('M92 296 L306 270 L316 284 L108 312 Z', '#5a626b') +
    line('M300 268 L254 104 M326 264 L284 104', p.main, 15) +
    line('M280 190 L188 180 M262 132 L170 160', p.metalDark, 10) +
    shape('M206 78 L300 66 L310 118 L222 130 Z', p.dark) +
    shape('M222 86 L288 78 L294 106 L232 114 Z', p.accent),
  // The net lines run from 64 to 336, the x of the outer post and its mirrored twin. The bed comes
  // last and covers the feet of the posts.
  trampoline: (p) =>
    line('M104 252 L96 322 M296 252 L304 322 M168 266 V330 M232 266 V330', p.metalDark, 10) +
    mirrored(line('M64 236 V92 M138 268 V112', p.metal, 8)) +
    line(
      'M64 92 Q200 148 336 92 M64 128 Q200 184 336 128 M64 166 Q200 222 336 166 M64 202 Q200 258 336 202',
      '#c9d0d4',
      3,
    ) +
    oval(200, 238, 140, 36, p.main) +
    oval(200, 234, 112, 25, p.rubber),
} satisfies Record<string, Drawing>;
