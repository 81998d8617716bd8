/*
 * Names the colors known to the filters and maps each name to the fill of its swatch. ColorSwatch
 * uses both: the names to pick out white and camo, and the map for the background.
 */
import { Colors } from '@/ui/theme/colors';

/**
 * The values are compared with the filter labels letter by letter, so "white" would not get the
 * outline meant for "White".
 */
export const FilterOptionColors = {
  BLACK: 'Black',
  BLUE: 'Blue',
  BROWN: 'Brown',
  CAMO: 'Camo',
  GREEN: 'Green',
  GREY: 'Grey',
  ORANGE: 'Orange',
  PINK: 'Pink',
  PURPLE: 'Purple',
  RED: 'Red',
  TAN: 'Tan',
  WHITE: 'White',
  YELLOW: 'Yellow',
} as const;

/** The fill of a swatch by color name. Other colors have no fill. */
export const filterOptionColorMap: Record<string, string | undefined> = {
  [FilterOptionColors.BLACK]: Colors.SWATCH_BLACK,
  [FilterOptionColors.BLUE]: Colors.SWATCH_BLUE,
  [FilterOptionColors.BROWN]: Colors.SWATCH_BROWN,
  [FilterOptionColors.CAMO]: Colors.SWATCH_CAMO,
  [FilterOptionColors.GREEN]: Colors.SWATCH_GREEN,
  [FilterOptionColors.GREY]: Colors.SWATCH_GREY,
  [FilterOptionColors.ORANGE]: Colors.SWATCH_ORANGE,
  [FilterOptionColors.PINK]: Colors.SWATCH_PINK,
  [FilterOptionColors.PURPLE]: Colors.SWATCH_PURPLE,
  [FilterOptionColors.RED]: Colors.SWATCH_RED,
  [FilterOptionColors.TAN]: Colors.SWATCH_TAN,
  [FilterOptionColors.WHITE]: Colors.SWATCH_WHITE,
  [FilterOptionColors.YELLOW]: Colors.SWATCH_YELLOW,
};
