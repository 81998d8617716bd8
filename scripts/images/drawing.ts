/** An image of the app: SVG shapes on a canvas of `width` by `height`. */
export interface Drawing {
  width: number;
  height: number;
  shapes: string;
  /** Pixels per unit of the canvas. The default is 2. */
  scale?: number;
}

export const RED = '#DA1A32';
export const INK = '#1D1D1D';
export const OLIVE = '#67674A';
export const PALE = '#F2F2F2';
export const WHITE = '#FFFFFF';

/** The brand's symbol on a canvas of 64 by 64: a Q with a mountain ridge inside. */
export const sign = (color: string) => `
  <g fill="${color}">
    <path fill-rule="evenodd" d="M31 3a28 28 0 1 0 0 56 28 28 0 0 0 0-56zm0 9a19 19 0 1 1 0 38 19 19 0 0 1 0-38z"/>
    <path d="M12 40 24.500 22l6.300 9 4.200-5L51 42l-7 12H18z"/>
    <path d="M41 42.500h11.500L64 61H52.500z"/>
  </g>`;

/** The brand's full name on a canvas of 280 by 64. */
export const wordmark = (signColor: string, color: string) => `
  ${sign(signColor)}
  <text x="70" y="59" fill="${color}" font-family="Oswald" font-weight="700" font-size="69" textLength="206">UORVEL</text>`;

/** Moves and scales shapes. */
export const place = (x: number, y: number, scale: number, shapes: string) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${shapes}</g>`;
