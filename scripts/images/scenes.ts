/*
 * Draws the larger scenes, some small icons and the logos, and exports them under the names their
 * files get. Shapes are painted in the order they are written, from the background to the front.
 * `curbsideHeader` borrows the shapes of `suv` at scale 1.3 from y = 190, so the vehicle's road
 * line at 104 lands at 325.2, inside the gray road that spans 298 to 360.
 */
import { type Drawing, INK, OLIVE, PALE, place, RED, sign, WHITE, wordmark } from './drawing';
import { suv } from './vehicles';

/**
 * Every measure is a share of `height`, so trees of different sizes keep their proportions. The
 * three tiers take 0.36, 0.3 and 0.26 of it, and the trunk fills the last 0.08 down to `ground`. A
 * height of 100 gives a tree 68 wide, centered on `x`. The height must be positive, because the
 * path writes its own minus signs and a second one would make it invalid.
 */
const pine = (x: number, ground: number, height: number, color: string) => `
  <path fill="${color}" d="M${x} ${ground - height}l${height * 0.2} ${height * 0.36}h-${height * 0.09}l${height * 0.17} ${height * 0.3}h-${height * 0.1}l${height * 0.16} ${height * 0.26}h-${height * 0.68}l${height * 0.16}-${height * 0.26}h-${height * 0.1}l${height * 0.17}-${height * 0.3}h-${height * 0.09}z"/>
  <path fill="#5B4636" d="M${x - height * 0.035} ${ground - height * 0.08}h${height * 0.07}v${height * 0.08}h-${height * 0.07}z"/>`;

/** The sky is transparent, because each screen has its own background color. */
const curbsideHeader: Drawing = {
  width: 540,
  height: 360,
  shapes: `
    <g fill="${WHITE}" opacity=".85">
      <path d="M52 92c0-12 10-20 22-20 6-14 30-14 36 2 14-2 22 8 22 18z"/>
      <path d="M396 66c0-10 8-16 18-16 6-12 26-12 32 2 12-2 20 6 20 14z"/>
    </g>
    <path fill="#B9CDB4" d="M0 214l72-62 54 40 60-54 70 60 90-74 80 64 46-30 68 52v106H0z"/>
    ${pine(34, 284, 110, '#5F7F5E')}${pine(78, 286, 78, '#6F8F6C')}${pine(508, 284, 124, '#5F7F5E')}
    <path fill="#EFE8DA" d="M122 132h336v154H122z"/>
    <path fill="${OLIVE}" d="M110 112h360v30H110z"/>
    <path fill="#DCD2BF" d="M122 262h336v24H122z"/>
    <path fill="${RED}" d="M218 84h144v50H218z"/>
    ${place(228, 94, 0.45, wordmark(WHITE, WHITE))}
    <path fill="#CFE2EA" d="M144 166h82v82h-82zM356 166h82v82h-82z"/>
    <path fill="#E4F0F5" d="M144 222l56-56h20l-76 76zM356 222l56-56h20l-76 76z"/>
    <path fill="#4A5A60" d="M250 160h80v126h-80z"/>
    <path fill="#CFE2EA" d="M256 166h31v120h-31zM293 166h31v120h-31z"/>
    <path fill="#C9C6BE" d="M0 284h540v14H0z"/>
    <path fill="#7D8286" d="M0 298h540v62H0z"/>
    <path stroke="#F4D35E" stroke-width="4" stroke-dasharray="34 22" d="M0 350h540"/>
    ${place(150, 190, 1.3, suv.shapes)}
    <g>
      <path stroke="${INK}" stroke-width="9" stroke-linecap="round" d="M110 272l-3 50M119 272l5 50"/>
      <path fill="${RED}" d="M100 226c2-9 28-9 30 0l3 50H97z"/>
      <circle cx="115" cy="207" r="12" fill="#B97A56"/>
      <path fill="${INK}" d="M102 206c0-20 26-20 26 0l8 1v3h-34z"/>
      <path fill="#C79A63" d="M128 240h38v32h-38z"/><path fill="#A97E4B" d="M144 240h6v32h-6z"/>
      <path stroke="#B97A56" stroke-width="7" stroke-linecap="round" d="M122 238l14 22"/>
    </g>`,
};

/**
 * Fills its whole canvas, unlike the header above, so no screen color shows through. The hills,
 * water and ground overlap from far to near, and the red shape comes last so that it stands in
 * front of the trees.
 */
const hero: Drawing = {
  width: 540,
  height: 360,
  shapes: `
    <path fill="#F7D9A8" d="M0 0h540v360H0z"/><path fill="#F3BE86" d="M0 120h540v240H0z"/>
    <circle cx="372" cy="150" r="42" fill="#FFF3D6"/>
    <path fill="#D98E6A" d="M0 190l84-70 60 44 76-92 92 100 60-46 88 72 80-44v140H0z"/>
    <path fill="#9C5F57" d="M0 230l96-52 90 50 92-62 110 70 152-50v100H0z"/>
    <path fill="#5D7C86" d="M0 250h540v50H0z"/>
    <path stroke="#F3BE86" stroke-width="3" stroke-linecap="round" d="M322 262h96M344 272h58M352 282h34"/>
    <path fill="#2F3A33" d="M0 280c90-20 170 6 270 8s190-14 270-4v76H0z"/>
    ${pine(40, 300, 150, '#24302A')}${pine(92, 304, 104, '#2F3A33')}${pine(492, 302, 168, '#24302A')}${pine(440, 300, 96, '#2F3A33')}
    <path fill="${RED}" d="M226 318l58-74 66 74z"/><path fill="#B4152A" d="M284 244l66 74h-34z"/>
    <path fill="#FFE2A0" d="M270 318l14-50 12 50z"/>`,
};

/**
 * The first path covers the full square, so gaps between the patches show its color and not
 * transparency.
 */
const camo: Drawing = {
  width: 64,
  height: 64,
  shapes: `
    <path fill="#8A8B62" d="M0 0h64v64H0z"/>
    <path fill="#4F5B3A" d="M0 8c8-6 16 4 24 0s8-8 14-8H0zM64 14c-10-2-14 8-22 8s-12 8-6 14 14-2 20 2 8 4 8 4zM0 40c8-4 18 0 18 8s8 8 6 16H0z"/>
    <path fill="#3A2F25" d="M12 18c8-4 18 0 16 6s-10 4-14 8-14 0-12-6 6-6 10-8zM44 44c8-2 10 4 18 2l2 18H46c-6-4 4-8-2-12s-6-6 0-8zM46 0h18v8c-8 2-18 0-18-8z"/>
    <path fill="#C3B88F" d="M28 38c6-2 10 4 8 8s-2 8-8 8-10-4-8-8 4-6 8-8zM38 10c6-2 12 0 10 4s-12 6-14 2 0-4 4-6zM0 28c4 0 6 4 4 8H0z"/>`,
};

/**
 * The symbol is 64 * 1.5 = 96 units wide, so an offset of (250 - 96) / 2 = 77 centers it both
 * ways.
 */
const placeholder: Drawing = {
  width: 250,
  height: 250,
  shapes: `<path fill="${PALE}" d="M0 0h250v250H0z"/>${place(77, 77, 1.5, sign('#D9D9D9'))}`,
};

/**
 * Has no background, so the PNG is transparent around the lines. The group's `fill="none"`
 * matters, because SVG would otherwise fill the open outlines with black.
 */
const completeTheLookIcon: Drawing = {
  width: 48,
  height: 48,
  shapes: `
    <g fill="none" stroke="${INK}" stroke-width="2.500" stroke-linecap="round" stroke-linejoin="round">
      <path d="M16 6 5 12l4 9 5-2v21h13M16 6c1 6 11 6 12 0l11 6-4 9-5-2v6"/>
      <path d="M37 29v14M30 36h14"/>
    </g>`,
};

/**
 * The tip is at (22, 42), which is also the center of the shadow. The head is an arc of radius 15
 * around (22, 16.5). The ring of the symbol has its center at (31, 31), and 0.3 of that plus the
 * offset gives (22.1, 16.6), so the symbol sits in the middle of the head. Change the offset
 * together with the scale.
 */
const mapPin: Drawing = {
  width: 44,
  height: 44,
  scale: 3,
  shapes: `
    <ellipse cx="22" cy="42" rx="6" ry="1.600" opacity=".25"/>
    <path fill="${RED}" stroke="${WHITE}" stroke-width="1.500" d="M22 42C17 33 7 27 7 16.500a15 15 0 0 1 30 0C37 27 27 33 22 42z"/>
    ${place(12.8, 7.3, 0.3, sign(WHITE))}`,
};

/**
 * The canvas matches that of `wordmark`, so the name needs no placing.
 */
const logo = (signColor: string, color: string): Drawing => ({
  width: 280,
  height: 64,
  shapes: wordmark(signColor, color),
});

/**
 * These keys are the PNG names, so renaming one writes a new file and leaves the old one in place.
 */
export const scenes = {
  curbsideHeader,
  hero,
  camo,
  placeholder,
  'complete-the-look-icon': completeTheLookIcon,
  'map-pin': mapPin,
  logoQuorvel: logo(RED, INK),
  logoQuorvelWhite: logo(WHITE, WHITE),
};
