/*
 * Holds the styles and measures that the input components share. The text of a field sits low in
 * its box, 24 from the top and 8 from the bottom, which leaves the upper part to the label.
 * Controls beside the text repeat these paddings through `besideText`, so a change to one needs
 * the same change to the other.
 */
import { StyleSheet, type ViewStyle } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { FONT_FAMILY, FONT_SIZE, LINE_HEIGHT } from '@/ui/theme/type';

/**
 * The height of one field. Text areas are multiples of it: three fields make 3 * 56 = 168.
 */
export const BASE_INPUT_HEIGHT = 56;
export const inputFocusedColor = Colors.GRAY_900;
export const inputUnfocusedColor = Colors.GRAY_700;

/** Aligns a control at the end of a field with the field's text. */
export const besideText: ViewStyle = {
  alignSelf: 'stretch',
  justifyContent: 'center',
  paddingTop: 24,
  paddingBottom: 8,
};

/**
 * `animatedTextLabel` is positioned absolutely, so it lies over the field and takes no room in the
 * layout. `helperText` and `errorMessage` have the same font size and line height, so one can
 * replace the other without changing the height of a line. `details` is 2 smaller than the label
 * that it goes with.
 */
export const InputStyles = StyleSheet.create({
  input: {
    fontFamily: FONT_FAMILY.ROBOTO.REGULAR,
    fontSize: FONT_SIZE.BODY.MD,
    lineHeight: FONT_SIZE.BODY.MD,
    padding: 0,
    paddingTop: 24,
    paddingBottom: 8,
    // No outline in browsers: the underline shows the focus.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  errorMessage: {
    color: Colors.BRAND_PRIMARY,
    fontFamily: FONT_FAMILY.ROBOTO.REGULAR,
    fontSize: FONT_SIZE.BODY.SM,
    lineHeight: LINE_HEIGHT.BODY.SM,
  },
  animatedTextLabel: {
    position: 'absolute',
    color: Colors.BLACK,
    fontFamily: FONT_FAMILY.ROBOTO.REGULAR,
    fontSize: FONT_SIZE.HEADER.SM,
  },
  details: {
    color: Colors.GRAY_500,
    fontFamily: FONT_FAMILY.ROBOTO.REGULAR,
    fontSize: FONT_SIZE.HEADER.SM - 2,
  },
  inputRow: { marginBottom: Spacing.X4 },
  inputSection: { paddingBottom: Spacing.GUTTER_TEXT },
  selectOptionContainer: { flexDirection: 'row', alignItems: 'center', padding: Spacing.X4 },
  selectOptionText: {
    flexShrink: 1,
    fontFamily: FONT_FAMILY.ROBOTO.REGULAR,
    fontSize: FONT_SIZE.BODY.MD,
    marginLeft: Spacing.X2,
  },
  line: {
    borderBottomWidth: 1,
    borderBottomColor: Colors.GRAY_100,
    marginHorizontal: Spacing.GUTTER_TEXT,
  },
  helperText: {
    color: Colors.NEUTRAL_DARK,
    fontFamily: FONT_FAMILY.ROBOTO.REGULAR,
    fontSize: FONT_SIZE.BODY.SM,
    lineHeight: LINE_HEIGHT.BODY.SM,
    marginTop: Spacing.X2,
  },
  hideShowOnPress: besideText,
  hideShowPasswordText: {
    fontFamily: FONT_FAMILY.OSWALD.SEMI_BOLD,
    fontSize: FONT_SIZE.BODY.MD,
    color: Colors.GRAY_700,
  },
  checkboxInputContainer: { flexShrink: 1, flexDirection: 'row', alignItems: 'center' },
  checkboxContainer: {
    width: 20,
    height: 20,
    borderWidth: 1,
    borderColor: Colors.GRAY_500,
    borderRadius: 5,
    alignItems: 'center',
    justifyContent: 'center',
  },
  checkboxLabel: {
    flexShrink: 1,
    marginLeft: Spacing.X3,
    fontFamily: FONT_FAMILY.ROBOTO.REGULAR,
    fontSize: FONT_SIZE.BODY.MD,
  },
});
