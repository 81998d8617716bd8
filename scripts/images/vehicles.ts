/*
 * Builds side views of vehicles from shared colors and small helpers that return SVG strings.
 * `vehicle` wraps the joined strings in a drawing. The order inside each template is the paint
 * order: the shadow lies at the bottom, and on the cars the wheels come last, so that they cover
 * the lower edge of the body.
 */
import type { Drawing } from './drawing';

// All vehicles face right, on a canvas of 240 by 112 with the road at y = 104.
const PAINT = '#67674A';
/**
 * Marks the seams and handles, which lie directly on `PAINT`, so the two colors must stay
 * distinguishable.
 */
const SHADE = '#54543B';
const GLASS = '#D5E3EA';
const DARK = '#2B2B2B';

/**
 * Derives the center from the radius, so that a wheel of any size touches the road: a radius of 17
 * puts it at y = 87, and 21 puts it at 83. The rim and hub shrink and grow with the tire.
 */
const wheel = (x: number, r = 17) => `
  <circle cx="${x}" cy="${104 - r}" r="${r}" fill="${DARK}"/>
  <circle cx="${x}" cy="${104 - r}" r="${r * 0.58}" fill="#C9CCCE"/>
  <circle cx="${x}" cy="${104 - r}" r="${r * 0.2}" fill="${DARK}"/>`;

/**
 * Takes the left and right ends, and `from` must be the smaller one, or the radius becomes
 * negative. Ends of 12 and 230 give a center of 121 and a radius of 109.
 */
const shadow = (from: number, to: number) =>
  `<ellipse cx="${(from + to) / 2}" cy="104" rx="${(to - from) / 2}" ry="3.500" fill="#000" opacity=".14"/>`;

/**
 * One string can hold several separate lines, so a single call draws all the seams of a vehicle.
 */
const door = (d: string) => `<path d="${d}" fill="none" stroke="${SHADE}" stroke-width="1.600"/>`;
const handle = (x: number, y: number) =>
  `<rect x="${x}" y="${y}" width="9" height="2.400" rx="1.200" fill="${SHADE}"/>`;
/**
 * The order of the arguments decides the colors: red for the rear, on the left, and yellow for the
 * front.
 */
const lamps = (rear: string, front: string) =>
  `<path d="${rear}" fill="#DA1A32"/><path d="${front}" fill="#FFE9A8"/>`;

/**
 * Sets no scale, so the images get the default of 2 and are 480 by 224 pixels.
 */
const vehicle = (shapes: string): Drawing => ({ width: 240, height: 112, shapes });

/**
 * The windows end at x = 109 and start again at 114, and the middle seam runs between them at
 * 111.5. Move them together.
 */
export const sedan = vehicle(`
  ${shadow(12, 230)}
  <path fill="${PAINT}" d="M11 86c-2-8-2-17 1-23 2-3 6-5 11-5l28-2c12-9 25-18 40-20 16-2 34-2 46 1 14 3 25 11 36 20 19 2 38 5 48 11 5 3 7 9 7 17 0 4-2 7-6 7H17c-3 0-5-2-6-6z"/>
  <path fill="${SHADE}" d="M11 82h217c0 6-2 10-6 10H17c-4 0-5-4-6-10z"/>
  <path fill="${GLASS}" d="M64 56c9-7 19-13 30-14 5-.700 9-1 14-1l1 15z"/>
  <path fill="${GLASS}" d="M114 41c8 0 15 .300 21 1.500 10 2 18 7 26 13.500h-46z"/>
  ${door('M111.500 41v47M66 58c-4 10-3 20 3 29M163 57c3 10 2 20-3 30')}
  ${handle(95, 63)}${handle(145, 63)}
  ${lamps('M12 63c3-2 7-3 12-3l-2 8H11z', 'M210 65c8 2 13 4 16 8l-13 1z')}
  ${wheel(52)}${wheel(186)}`);

/**
 * The posts of the roof rail go from y = 29 to 33, which is the height of the roof, so a lower
 * roof would leave the rail floating. The seams at 57.5 and 109.5 lie midway between the windows.
 */
export const wagon = vehicle(`
  ${shadow(12, 230)}
  <path fill="${PAINT}" d="M11 86c-2-9-1-20 2-28 3-9 8-18 15-22 4-2 9-3 15-3h78c20 0 37 10 52 23 19 2 38 5 48 11 5 3 7 9 7 17 0 5-2 8-6 8H17c-3 0-5-2-6-6z"/>
  <path fill="${SHADE}" d="M10 82h218c0 6-2 10-6 10H17c-4 0-6-4-7-10z"/>
  <path fill="none" stroke="${DARK}" stroke-width="2.400" stroke-linecap="round" d="M40 29h74M48 29v4M106 29v4"/>
  <path fill="${GLASS}" d="M24 56c3-7 6-13 11-16 3-1.500 6-2 10-2h10v18z"/>
  <path fill="${GLASS}" d="M60 38h47v18H60z"/>
  <path fill="${GLASS}" d="M112 38h10c15 0 28 8 40 18h-50z"/>
  ${door('M109.500 38v50M57.500 38v22c0 10 3 20 10 28M163 57c3 10 2 20-3 30')}
  ${handle(93, 63)}${handle(145, 63)}
  ${lamps('M13 58h7l-2 11h-7z', 'M210 65c8 2 13 4 16 8l-13 1z')}
  ${wheel(52)}${wheel(186)}`);

/**
 * `curbsideHeader` in the scenes uses these shapes too, so a change here also alters that image.
 * The larger wheels reach up to y = 62 and cover part of the dark lower body.
 */
export const suv = vehicle(`
  ${shadow(14, 226)}
  <path fill="${PAINT}" d="M14 84V50c0-4 1-6 3-9l9-17c2-4 5-5 9-5h98c7 0 12 2 17 7l21 22 38 5c9 1 14 6 14 14v17c0 3-2 5-5 5H19c-3 0-5-2-5-5z"/>
  <path fill="${DARK}" d="M14 76h209v9c0 4-2 6-5 6H19c-3 0-5-2-5-6z"/>
  <path fill="none" stroke="${DARK}" stroke-width="3" stroke-linecap="round" d="M36 13h90M46 13v6M116 13v6"/>
  <path fill="${GLASS}" d="M25 46l9-17c1-2 2-3 5-3h21v20z"/>
  <path fill="${GLASS}" d="M66 26h39v20H66z"/>
  <path fill="${GLASS}" d="M111 26h21c5 0 8 1 11 4l15 16h-47z"/>
  ${door('M108 26v50M63 26v34c0 6 2 11 6 16M165 48v28')}
  ${handle(92, 54)}${handle(147, 54)}
  ${lamps('M14 50h6v14h-6z', 'M209 54c7 1 11 4 13 9h-13z')}
  ${wheel(50, 21)}${wheel(186, 21)}`);

/**
 * The bed's top edge is at y = 48 and ends at x = 93, where the cab rises. The shaded strip and
 * the first seam start from the same corner, so they have to move with it.
 */
export const truck = vehicle(`
  ${shadow(8, 232)}
  <path fill="${PAINT}" d="M8 84V51c0-2 1-3 3-3h82V29c0-5 3-8 8-8h38c6 0 10 2 14 6l19 21 42 5c10 1 15 6 15 14v17c0 3-2 5-5 5H13c-3 0-5-2-5-5z"/>
  <path fill="${SHADE}" d="M8 48h85v5H8z"/>
  <path fill="${DARK}" d="M8 78h221v7c0 4-2 6-5 6H13c-3 0-5-2-5-6z"/>
  <path fill="${GLASS}" d="M99 32c0-3 2-5 5-5h9v20H99z"/>
  <path fill="${GLASS}" d="M118 27h20c5 0 8 1 11 4l15 16h-46z"/>
  ${door('M93 48v30M115.500 27v51M168 49v29')}
  ${handle(121, 55)}
  ${lamps('M8 55h5v13H8z', 'M215 54c7 1 11 4 13 9h-13z')}
  ${wheel(48, 20)}${wheel(192, 20)}`);

/**
 * The two handles sit on either side of the seam at 122.5: one ends at 117 and the other begins at
 * 128. The long side line stops at 120, just before that seam.
 */
export const van = vehicle(`
  ${shadow(12, 228)}
  <path fill="${PAINT}" d="M12 84V24c0-8 4-12 12-12h118c12 0 20 4 27 12l24 27 25 6c6 2 9 6 9 13v14c0 4-2 7-6 7H18c-4 0-6-3-6-7z"/>
  <path fill="${SHADE}" d="M12 78h215v6c0 5-2 8-6 8H18c-4 0-6-3-6-8z"/>
  <path fill="${GLASS}" d="M20 26c0-4 2-6 6-6h32v25H20z"/>
  <path fill="${GLASS}" d="M65 20h54v25H65z"/>
  <path fill="${GLASS}" d="M126 20h16c9 0 15 3 20 9l15 16h-51z"/>
  <path stroke="${SHADE}" stroke-width="2" d="M16 52h104"/>
  ${door('M61.500 20v58M122.500 20v58M182 50v28')}
  ${handle(108, 57)}${handle(128, 57)}
  ${lamps('M12 46h5v18h-5z', 'M208 58c9 2 14 5 17 10h-17z')}
  ${wheel(50, 18)}${wheel(188, 18)}`);

/**
 * Draws its own wheels as rings, because `wheel` makes filled disks. Half of the 8 unit stroke
 * lies outside the radius of 24, so the tire reaches 76 + 24 + 4 = 104, exactly the road. The
 * wheels come early, so that the frame and fenders cover them.
 */
export const motorcycle = vehicle(`
  ${shadow(32, 212)}
  <g fill="none" stroke="${DARK}" stroke-width="8">
    <circle cx="62" cy="76" r="24"/><circle cx="184" cy="76" r="24"/>
  </g>
  <g fill="none" stroke="#C9CCCE" stroke-width="2.500">
    <circle cx="62" cy="76" r="18.500"/><circle cx="184" cy="76" r="18.500"/>
  </g>
  <circle cx="62" cy="76" r="6" fill="${DARK}"/><circle cx="184" cy="76" r="6" fill="${DARK}"/>
  <path fill="none" stroke="#8E9295" stroke-width="6" stroke-linecap="round" d="M184 76 158 28M62 76l48 6"/>
  <path fill="none" stroke="${DARK}" stroke-width="5" stroke-linecap="round" stroke-linejoin="round" d="M160 30l-5-12-16-2"/>
  <path fill="${SHADE}" d="M96 62h46l-6 26H102z"/>
  <path stroke="#C9CCCE" stroke-width="2.500" d="M102 69h35M103 75h33M104 81h30"/>
  <path fill="none" stroke="#A9ADB0" stroke-width="7" stroke-linecap="round" d="M128 90H92l-50 4"/>
  <path fill="${DARK}" d="M52 44c14-4 26 2 40 4 8 1 14 0 18-3l2 12-8 5H84c-12-2-22-8-32-18z"/>
  <path fill="${PAINT}" d="M104 46c6-12 20-18 34-17 10 1 17 6 20 13 0 9-8 17-20 19l-34 2z"/>
  <path fill="${PAINT}" d="M30 62c8-14 26-20 42-14l-4 8c-14-3-26 0-34 9zM156 56c14-12 36-10 50 3l-4 5c-13-9-29-9-42-1z"/>
  <circle cx="168" cy="34" r="9" fill="${PAINT}"/><path fill="#FFE9A8" d="M170 26a9 9 0 0 1 0 16z"/>
  <path fill="#DA1A32" d="M42 44h10v7H42z"/>`);
