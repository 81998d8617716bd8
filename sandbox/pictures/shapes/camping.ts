/*
 * Draws camping gear as SVG markup, one function per product, from the tones of a paint. Like the
 * other shapes, these fill a canvas of 400 by 400 and are layered from back to front. Shading
 * comes from a second path in a darker tone that repeats part of the main outline, so the two have
 * to be edited together. Some parts have fixed colors that no paint changes.
 */
import type { Drawing } from '../paint';
import { box, disc, line, mirrored, oval, shape } from '../svg';

export const camping = {
  // The ropes lie behind the tent. The light front covers the inner edges of both sides, and the
  // dark opening goes on top of it. The seams come last, along the outer edges.
  tent: (p) =>
    line('M70 318 L34 330 M330 318 L366 330', p.metalDark, 4) +
    shape('M56 322 Q104 148 200 112 Q296 148 344 322 Z', p.main) +
    shape('M200 112 Q296 148 344 322 L252 322 Q244 196 200 112 Z', p.dark) +
    shape('M200 112 Q168 210 160 322 L246 322 Q238 200 200 112 Z', p.light) +
    shape('M203 150 Q184 230 182 322 L226 322 Q222 226 203 150 Z', '#3b4046') +
    line('M84 246 Q120 236 172 240', p.accent, 9) +
    line('M200 112 Q104 146 56 322 M200 112 Q296 146 344 322', p.accentDark, 5),
  // The light strip over the door follows the left edge of the dark opening, (172, 322) up to
  // (172, 222), and looks like a flap that is drawn aside.
  cabinTent: (p) =>
    line('M60 318 L30 330 M340 318 L370 330', p.metalDark, 4) +
    shape('M62 322 L84 176 L200 122 L316 176 L338 322 Z', p.main) +
    shape('M84 176 L200 122 L316 176 L300 190 L100 190 Z', p.accent) +
    shape('M236 190 L316 176 L338 322 L236 322 Z', p.dark) +
    box(92, 214, 62, 46, 8, '#49525b') +
    line('M123 214 V260', p.light, 4) +
    shape('M172 322 V222 Q200 196 228 222 V322 Z', '#3b4046') +
    shape('M172 322 V222 Q180 212 190 207 Q186 270 196 322 Z', p.light),
  // The dark half shares the right edge from (282, 104) to (262, 316) with the main outline. The
  // hood covers the top of both.
  sleepingBag: (p) =>
    shape('M118 104 Q200 60 282 104 L262 316 Q200 350 138 316 Z', p.main) +
    shape('M200 84 Q246 84 282 104 L262 316 Q234 332 200 334 Z', p.dark) +
    shape('M134 116 Q200 74 266 116 Q264 172 200 180 Q136 172 134 116 Z', p.accent) +
    oval(200, 126, 46, 30, p.accentDark) +
    line(
      'M132 204 Q200 222 268 204 M136 244 Q200 262 264 244 M140 284 Q200 302 260 284',
      p.light,
      4,
    ) +
    line('M214 178 L222 318', p.metal, 4),
  // The side pockets start at x = 92 and x = 280. With a width of 28 they keep the same distance
  // from the middle, 200. The buckles go over the straps and so come last.
  backpack: (p) =>
    line('M168 92 Q200 58 232 92', p.dark, 10) +
    box(112, 96, 176, 226, 52, p.main) +
    shape('M112 176 V148 Q112 96 164 96 H236 Q288 96 288 148 V176 Q200 206 112 176 Z', p.accent) +
    box(136, 218, 128, 88, 22, p.dark) +
    line('M150 240 H250', p.metal, 4) +
    box(92, 206, 28, 88, 14, p.dark) +
    box(280, 206, 28, 88, 14, p.dark) +
    line('M164 176 V214 M236 176 V214', p.light, 7) +
    box(157, 192, 14, 12, 3, p.metal) +
    box(229, 192, 14, 12, 3, p.metal),
  // The leg runs from x = 120 to 262 and thus across the middle, so its mirror image forms a cross
  // with it. The seat covers the upper part of the cross.
  campChair: (p) =>
    mirrored(line('M120 326 L262 206 M112 128 L128 326', p.metalDark, 8)) +
    shape('M112 112 Q200 132 288 112 L276 232 Q200 250 124 232 Z', p.main) +
    shape('M124 222 Q200 242 276 222 L292 262 Q200 286 108 262 Z', p.dark) +
    shape('M112 112 Q200 132 288 112 L286 134 Q200 154 114 134 Z', p.accent) +
    mirrored(line('M96 196 H132', p.rubber, 14)),
  // The latches are drawn after the lid and the body, because they reach from y = 176 to 210, over
  // the seam between them.
  cooler: (p) =>
    box(84, 170, 232, 146, 20, p.main) +
    shape('M84 262 H316 V296 Q316 316 296 316 H104 Q84 316 84 296 Z', p.dark) +
    box(72, 124, 256, 58, 18, p.light) +
    box(72, 164, 256, 18, 8, p.accent) +
    line('M132 124 Q132 92 162 92 H238 Q268 92 268 124', p.rubber, 11) +
    box(128, 176, 22, 34, 6, p.rubber) +
    box(250, 176, 22, 34, 6, p.rubber) +
    box(176, 216, 48, 26, 8, p.accentDark),
  // The glass and the flame keep their warm colors in every paint, so the lantern looks lit. The
  // base starts at y = 260 and covers the end of the glass at 264.
  lantern: (p) =>
    line('M146 132 Q146 62 200 62 Q254 62 254 132', p.metalDark, 7) +
    shape('M154 116 H246 L262 148 H138 Z', p.main) +
    box(146, 148, 108, 116, 16, '#fbe9b4') +
    oval(200, 206, 26, 44, '#f6cf63') +
    mirrored(line('M162 150 V262', p.dark, 6)) +
    box(134, 260, 132, 62, 18, p.main) +
    box(134, 300, 132, 22, 10, p.dark) +
    disc(200, 284, 9, p.accent),
  stove: (p) =>
    box(70, 226, 260, 82, 16, p.main) +
    box(70, 276, 260, 32, 14, p.dark) +
    shape('M84 226 L104 132 H296 L316 226 Z', p.light) +
    shape('M100 214 L114 146 H286 L300 214 Z', p.dark) +
    line('M96 222 H304', p.metal, 9) +
    mirrored(oval(142, 220, 40, 9, p.rubber)) +
    mirrored(disc(132, 268, 14, p.accent)) +
    mirrored(line('M132 268 V258', '#ffffff', 4)),
  // The pot is metal in every paint, and the chosen color shows on the lid alone. The handle
  // starts inside the pot's outline, which hides its end.
  cookSet: (p) =>
    line('M288 196 L360 176', p.rubber, 14) +
    shape('M96 172 H296 L284 288 Q282 308 258 308 H134 Q110 308 108 288 Z', p.metal) +
    shape('M200 172 H296 L284 288 Q282 308 258 308 H200 Z', p.metalDark) +
    oval(196, 172, 102, 22, p.main) +
    oval(196, 164, 96, 18, p.light) +
    line('M180 146 Q196 128 212 146', p.rubber, 9),
  // The highlight is broken between y = 190 and 260, to leave the accent band from 204 to 246
  // free.
  bottle: (p) =>
    box(168, 66, 64, 44, 12, p.rubber) +
    line('M178 66 Q200 40 222 66', p.rubber, 9) +
    shape(
      'M170 106 H230 Q262 126 262 162 V300 Q262 330 232 330 H168 Q138 330 138 300 V162 Q138 126 170 106 Z',
      p.main,
    ) +
    shape('M214 106 H230 Q262 126 262 162 V300 Q262 330 232 330 H214 Z', p.dark) +
    box(138, 204, 124, 42, 0, p.accent) +
    line('M156 160 V190 M156 260 V296', p.light, 8),
  // The lid ends at y = 186 and the bowl starts at 190. The metal rim from 180 to 194 covers this
  // gap, so it must come after both.
  grill: (p) =>
    line('M150 252 L116 332 M250 252 L284 332 M200 258 V326', p.metalDark, 9) +
    shape('M86 190 H314 Q306 262 200 264 Q94 262 86 190 Z', p.main) +
    shape('M86 186 Q92 92 200 90 Q308 92 314 186 Z', p.dark) +
    line('M172 104 Q130 118 116 158', p.light, 8) +
    line('M182 84 Q200 66 218 84', p.wood, 10) +
    box(80, 180, 240, 14, 7, p.metal) +
    disc(200, 230, 12, p.accent),
} satisfies Record<string, Drawing>;
