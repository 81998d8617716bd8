/*
 * Holds the named colors and derives from two of them the full set of tones with which a shape is
 * drawn.
 */
import { shade } from './svg';

/**
 * The keys are parts of picture names that are split at hyphens, so a key must not contain one.
 */
export const COLORS = {
  Black: '#2b2e33',
  Charcoal: '#474d55',
  Slate: '#66788a',
  Silver: '#b4bbc2',
  Snow: '#eceeec',
  Dune: '#cdb08a',
  Walnut: '#83593c',
  Crimson: '#b5363a',
  Ember: '#d3673f',
  Sunflower: '#e3b244',
  Moss: '#87924f',
  Forest: '#41735a',
  Teal: '#2f8583',
  Sky: '#86b5d0',
  Ocean: '#2f6c99',
  Plum: '#774766',
  Blush: '#dda9a4',
} as const;

export type Color = keyof typeof COLORS;

export const isColor = (name: string): name is Color => Object.hasOwn(COLORS, name);

/** The colors for drawing a shape: its main color, an accent, and common materials. */
interface Paint {
  main: string;
  light: string;
  dark: string;
  accent: string;
  accentDark: string;
  metal: string;
  metalDark: string;
  rubber: string;
  wood: string;
}

/**
 * Positive amounts lighten and negative ones darken. The materials stay the same for every color.
 */
export const paintOf = (color: Color, accent: Color): Paint => ({
  main: COLORS[color],
  light: shade(COLORS[color], 0.28),
  dark: shade(COLORS[color], -0.24),
  accent: COLORS[accent],
  accentDark: shade(COLORS[accent], -0.22),
  metal: '#c3cad0',
  metalDark: '#8a949d',
  rubber: '#363a40',
  wood: '#b98d5f',
});

export type Drawing = (paint: Paint) => string;
