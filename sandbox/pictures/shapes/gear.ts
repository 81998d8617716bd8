/*
 * Draws outdoor gear and shop items as SVG strings, colored from the palette `p` that each
 * function receives. Fragments are concatenated from back to front, so reordering them changes
 * what is hidden. Tilted items are drawn level and then wrapped in `turn`, which keeps their
 * coordinates simple; symmetric parts are given once, for the left side, and doubled by
 * `mirrored`. No state is shared, so an entry can be changed on its own.
 */
import type { Drawing } from '../paint';
import { box, disc, line, mirrored, oval, ring, shape, turn } from '../svg';

export const gear = {
  // `mirrored` maps x to 400 - x, so the left eyepiece at 136 reappears at 264. The bridge spans
  // 178 to 222, already centered on 200, and needs no mirroring; it comes after the barrels to
  // join their inner edges.
  binoculars: (p) =>
    mirrored(
      shape('M102 120 Q140 100 172 120 L190 268 Q192 312 136 314 Q78 312 80 268 Z', p.main),
    ) +
    mirrored(oval(136, 118, 37, 15, p.rubber)) +
    mirrored(oval(136, 284, 56, 31, p.rubber)) +
    mirrored(oval(136, 286, 41, 22, '#4c6a80')) +
    mirrored(oval(124, 280, 15, 7, '#9fbdd0')) +
    box(178, 152, 44, 84, 12, p.dark) +
    box(186, 132, 28, 34, 8, p.accent) +
    mirrored(line('M92 196 H176', p.accent, 8)),
  // The mirroring happens inside the turn, along the level tube: the box at 154 to 178 gains a
  // twin at 222 to 246, and both then tilt together. Mirroring outside the turn would tilt the
  // twin the other way.
  scope: (p) =>
    turn(
      -16,
      shape(
        'M36 158 H122 L150 178 H262 L288 164 H356 V236 H288 L262 222 H150 L122 242 H36 Z',
        p.main,
      ) +
        shape('M36 200 H356 V236 H288 L262 222 H150 L122 242 H36 Z', p.dark) +
        oval(36, 200, 16, 42, '#4c6a80') +
        box(184, 136, 44, 46, 8, p.rubber) +
        box(190, 126, 32, 16, 6, p.accent) +
        mirrored(box(154, 214, 24, 42, 5, p.metalDark)) +
        box(300, 162, 12, 76, 3, p.accent),
    ),
  headlamp: (p) =>
    line('M78 212 Q66 92 200 88 Q334 92 322 212', p.main, 32) +
    line('M80 190 Q72 110 200 106', p.accent, 7) +
    box(128, 168, 144, 106, 30, p.rubber) +
    disc(200, 220, 39, p.metal) +
    disc(200, 220, 29, '#fdf1c3') +
    disc(200, 220, 13, '#ffffff') +
    box(182, 156, 36, 16, 6, p.accent),
  // The blade starts at x 196, slightly under the handle that ends at 200. The accent box from 192
  // to 206 comes last to cover that joint.
  knife: (p) =>
    turn(
      -34,
      shape('M196 176 H356 Q382 182 388 212 H196 Z', p.metal) +
        shape('M196 200 H386 L388 212 H196 Z', p.metalDark) +
        shape('M18 196 Q24 168 64 170 L200 172 V222 L58 228 Q20 226 18 196 Z', p.main) +
        shape('M18 200 L200 198 V222 L58 228 Q20 226 18 200 Z', p.dark) +
        [60, 114, 168].map((x) => disc(x, 198, 7, p.metal)).join('') +
        box(192, 162, 14, 64, 5, p.accent),
    ),
  // Shells are centered on their x values, 26 wide and 36 apart, which leaves gaps of 10. The
  // second box in each pair caps the top 15 units.
  shellBox: (p) =>
    box(80, 176, 240, 134, 10, p.main) +
    box(80, 246, 240, 64, 10, p.dark) +
    shape('M80 180 L108 128 H292 L320 180 Z', p.light) +
    [128, 164, 200, 236, 272]
      .map((x) => box(x - 13, 92, 26, 66, 7, p.accent) + box(x - 13, 92, 26, 15, 5, p.metal))
      .join('') +
    shape('M80 176 H320 V186 H80 Z', p.dark) +
    disc(200, 242, 28, '#f5f2e8') +
    disc(200, 242, 12, p.accent),
  shotgun: (p) =>
    turn(
      -22,
      box(150, 178, 232, 13, 5, p.metal) +
        box(150, 193, 232, 13, 5, p.metalDark) +
        box(206, 190, 96, 26, 11, p.main) +
        box(126, 176, 72, 40, 10, p.metalDark) +
        ring(166, 226, 17, p.metalDark, 6) +
        shape('M130 180 L130 214 L64 226 L22 262 Q10 262 10 248 V204 Q10 194 24 194 Z', p.main) +
        shape('M10 204 H22 V262 Q10 262 10 248 Z', p.rubber) +
        disc(376, 174, 5, p.accent),
    ),
  earMuffs: (p) =>
    line('M94 216 Q90 76 200 74 Q310 76 306 216', p.rubber, 18) +
    mirrored(
      box(62, 182, 58, 110, 26, p.main) +
        box(112, 190, 26, 94, 12, p.dark) +
        box(76, 216, 26, 40, 8, p.accent),
    ),
  // Both strap halves are one path and must come first: they end at y 132 and 268, under the case,
  // which reaches from 112 to 288.
  watch: (p) =>
    shape('M158 30 H242 L250 132 H150 Z M150 268 H250 L242 370 H158 Z', p.main) +
    disc(200, 200, 88, p.rubber) +
    disc(200, 200, 70, '#1f2327') +
    ring(200, 200, 58, p.accent, 8) +
    line('M200 200 V162 M200 200 L226 214', '#ffffff', 8) +
    box(286, 188, 14, 26, 5, p.metal),
  energyBar: (p) =>
    turn(
      -14,
      shape(
        'M48 132 L62 142 L48 152 L62 162 L48 172 L62 182 L48 192 L62 202 L48 212 L62 222 L48 232 L62 242 L48 252 L62 262 H338 L352 252 L338 242 L352 232 L338 222 L352 212 L338 202 L352 192 L338 182 L352 172 L338 162 L352 152 L338 142 L352 132 Z',
        p.main,
      ) +
        shape('M62 202 H352 L338 242 L352 252 L338 262 H62 Z', p.dark) +
        oval(138, 196, 46, 40, '#f7f2e4') +
        oval(138, 196, 28, 22, p.accent) +
        line('M216 176 H310 M216 204 H290', '#f7f2e4', 12),
    ),
  // The lower dark area repeats the corner radius of the bag by hand: 352 - 58 = 294 and 306 - 58
  // = 248. Changing the box's size or rounding means changing this path too.
  duffel: (p) =>
    line('M140 176 Q146 90 200 90 Q254 90 260 176', p.accentDark, 13) +
    box(48, 158, 304, 148, 58, p.main) +
    shape('M48 238 H352 V248 Q352 306 294 306 H106 Q48 306 48 248 Z', p.dark) +
    mirrored(box(122, 158, 24, 148, 0, p.accent)) +
    line('M92 176 H308', p.metal, 6) +
    box(170, 218, 60, 44, 10, p.light),
  giftCard: (p) =>
    turn(
      -8,
      box(44, 104, 312, 196, 22, p.main) +
        shape(
          'M44 232 Q130 176 204 222 Q284 268 356 196 V278 Q356 300 334 300 H66 Q44 300 44 278 Z',
          p.dark,
        ) +
        shape('M118 250 L182 156 L222 206 L244 180 L300 250 Z', '#ffffff') +
        disc(286, 144, 18, p.accent) +
        box(96, 104, 26, 196, 0, p.accent) +
        shape(
          'M109 142 Q70 104 74 136 Q78 156 109 148 Q140 156 144 136 Q148 104 109 142 Z',
          p.accentDark,
        ),
    ),
  // The notches are half circles: the arc of radius 28 joins points 56 apart, y 228 and 172. Sweep
  // flag 0 bends both inward; 1 would make them bulge out. The dashes at x 272 run along the seam
  // where the two colored parts meet.
  ticket: (p) =>
    turn(
      -12,
      shape(
        'M272 122 V278 H66 Q48 278 48 260 V228 A28 28 0 0 0 48 172 V140 Q48 122 66 122 Z',
        p.main,
      ) +
        shape(
          'M272 122 H334 Q352 122 352 140 V172 A28 28 0 0 0 352 228 V260 Q352 278 334 278 H272 Z',
          p.dark,
        ) +
        line('M272 138 V150 M272 170 V182 M272 202 V214 M272 234 V246', '#f7f2e4', 6) +
        shape(
          'M116 166 L125 189 L150 191 L131 207 L137 231 L116 218 L95 231 L101 207 L82 191 L107 189 Z',
          '#f7f2e4',
        ) +
        line('M176 172 H240 M176 200 H240 M176 228 H216', '#f7f2e4', 10),
    ),
  // Both tools are drawn upright and turned 45 degrees in opposite directions about the center, so
  // they cross there. The second `turn` is painted last and therefore lies on top.
  service: (p) =>
    disc(200, 200, 138, p.light) +
    turn(
      45,
      box(184, 130, 32, 190, 14, p.main) +
        shape(
          'M158 66 V112 Q158 146 200 146 Q242 146 242 112 V66 L220 80 V108 H180 V80 Z',
          p.main,
        ) +
        disc(200, 298, 7, '#ffffff'),
    ) +
    turn(-45, box(190, 84, 20, 132, 6, p.metal) + box(180, 206, 40, 112, 14, p.accent)),
} satisfies Record<string, Drawing>;
