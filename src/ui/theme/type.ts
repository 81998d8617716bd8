/*
 * Names the font families, sizes and line heights, and combines them into the body and heading
 * styles. The names of the Roboto, Roboto Condensed and Oswald faces in use are also the keys
 * under which `fonts.ts` loads them, so a style has to take its family from here to match a loaded
 * face.
 */
import { StyleSheet } from 'react-native';
import { Colors } from './colors';
import { Spacing } from './spacing';

/** All fonts that a style can use. `app.config.ts` bundles those that are in use. */
export const FONT_FAMILY = {
  BARCODE: 'LibreBarcode128-Regular',
  ROBOTO: {
    BLACK_ITALIC: 'Roboto-BlackItalic',
    BLACK: 'Roboto-Black',
    BOLD_ITALIC: 'Roboto-BoldItalic',
    BOLD: 'Roboto-Bold',
    ITALIC: 'Roboto-Italic',
    LIGHT_ITALIC: 'Roboto-LightItalic',
    LIGHT: 'Roboto-Light',
    MEDIUM_ITALIC: 'Roboto-MediumItalic',
    MEDIUM: 'Roboto-Medium',
    REGULAR: 'Roboto-Regular',
    THIN_ITALIC: 'Roboto-ThinItalic',
    THIN: 'Roboto-Thin',
  },
  ROBOTO_CONDENSED: {
    BOLD: 'RobotoCondensed-Bold',
    BOLD_ITALIC: 'RobotoCondensed-BoldItalic',
    ITALIC: 'RobotoCondensed-Italic',
    LIGHT: 'RobotoCondensed-Light',
    LIGHT_ITALIC: 'RobotoCondensed-LightItalic',
    REGULAR: 'RobotoCondensed-Regular',
  },
  OSWALD: {
    BOLD: 'Oswald-Bold',
    EXTRA_LIGHT: 'Oswald-ExtraLight',
    LIGHT: 'Oswald-Light',
    MEDIUM: 'Oswald-Medium',
    REGULAR: 'Oswald-Regular',
    SEMI_BOLD: 'Oswald-SemiBold',
  },
};

export const FONT_SIZE = {
  HEADER: { SM: 16, MD: 20, LG: 22, XL: 34 },
  BODY: { XS: 14, SM: 15, MD: 16, LG: 17 },
};

/**
 * `BODY.XS` has no entry, so `extraSmall` sets no line height and leaves it to the font.
 */
export const LINE_HEIGHT = {
  HEADER: { SM: 16, MD: 20, LG: 22, XL: 34 },
  BODY: { SM: 20, MD: 24, LG: 24 },
};

export const BodyTextStyles = StyleSheet.create({
  large: {
    fontFamily: FONT_FAMILY.ROBOTO.REGULAR,
    fontSize: FONT_SIZE.BODY.LG,
    lineHeight: LINE_HEIGHT.BODY.LG,
  },
  medium: {
    fontFamily: FONT_FAMILY.ROBOTO.REGULAR,
    fontSize: FONT_SIZE.BODY.MD,
    lineHeight: LINE_HEIGHT.BODY.MD,
  },
  small: {
    fontFamily: FONT_FAMILY.ROBOTO.REGULAR,
    fontSize: FONT_SIZE.BODY.SM,
    lineHeight: LINE_HEIGHT.BODY.SM,
  },
  extraSmall: {
    fontFamily: FONT_FAMILY.ROBOTO.REGULAR,
    fontSize: FONT_SIZE.BODY.XS,
  },
});

/**
 * `as const` keeps `uppercase` a literal type. As a plain string it wouldn't fit `textTransform`.
 */
const capitals = { letterSpacing: 1.05, textTransform: 'uppercase' } as const;
/**
 * The weight is part of the family's name, so no `fontWeight` is set.
 */
const heading = { fontFamily: FONT_FAMILY.OSWALD.SEMI_BOLD, ...capitals };
const condensed = { fontFamily: FONT_FAMILY.ROBOTO_CONDENSED.BOLD, ...capitals };

/**
 * The shared part is spread first, so that a style can override it: `productBadge` ends up with a
 * letter spacing of 0.5 instead of 1.05. It sets no font size, so the text must get one elsewhere.
 * `formSectionHeader` spreads neither part and therefore keeps the case of its text.
 */
export const HeadingTextStyles = StyleSheet.create({
  mainHeader: { ...heading, fontSize: FONT_SIZE.HEADER.LG, color: Colors.TEXT },
  formSectionHeader: {
    fontFamily: FONT_FAMILY.ROBOTO.MEDIUM,
    fontSize: FONT_SIZE.HEADER.MD,
    marginBottom: Spacing.X2,
  },
  h1: { ...heading, fontSize: FONT_SIZE.HEADER.XL, lineHeight: 24 },
  title1: { ...heading, fontSize: 34, lineHeight: 40 },
  title2: { ...heading, fontSize: 22, lineHeight: 26 },
  title3: { ...heading, fontSize: 20, lineHeight: 26 },
  title4: { ...heading, fontSize: 16, lineHeight: 26 },
  title5: { ...condensed, fontSize: 14, lineHeight: 24 },
  title6: { ...condensed, fontSize: 17, lineHeight: 24 },
  title7: { ...condensed, fontSize: 15, lineHeight: 16 },
  title8: { ...condensed, fontSize: 20, lineHeight: 26 },
  productBadge: {
    ...condensed,
    lineHeight: 24,
    letterSpacing: 0.5,
    color: Colors.GRAY_700,
    backgroundColor: Colors.GRAY_50,
  },
});
