/** A picture of the app: SVG shapes on a ground of `width` by `height`. */
export interface Drawing {
  width: number;
  height: number;
  shapes: string;
  /** Pixels for each unit of the ground: 2 unless told. */
  scale?: number;
}

export const RED = '#DA1A32';
export const INK = '#1D1D1D';
export const OLIVE = '#67674A';
export const PALE = '#F2F2F2';
export const WHITE = '#FFFFFF';

/** The brand's sign: a Q that looks out on a ridge. It stands on a ground of 64 by 64. */
export const sign = (color: string) => `
  <g fill="${color}">
    <path fill-rule="evenodd" d="M31 3a28 28 0 1 0 0 56 28 28 0 0 0 0-56zm0 9a19 19 0 1 1 0 38 19 19 0 0 1 0-38z"/>
    <path d="M12 40 24.500 22l6.300 9 4.200-5L51 42l-7 12H18z"/>
    <path d="M41 42.500h11.500L64 61H52.500z"/>
  </g>`;

/** The whole name on a ground of 280 by 64. */
export const wordmark = (signColor: string, color: string) => `
  ${sign(signColor)}
  <text x="70" y="59" fill="${color}" font-family="Oswald" font-weight="700" font-size="69" textLength="206">UORVEL</text>`;

/** Puts shapes at a place, at a size. */
export const place = (x: number, y: number, scale: number, shapes: string) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${shapes}</g>`;
