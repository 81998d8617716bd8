/*
 * Draws the current text of a select with a chevron and a line below, which changes color if the
 * form has an error for the field. It keeps no selection and opens nothing itself: a press is
 * handed to `onPress`, and the choice comes back as `value`.
 */
import { type FieldError, type FieldErrors, get } from 'react-hook-form';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { Tappable } from '@/ui/buttons/Tappable';
import { Icons } from '@/ui/icons/Icons';
import { ICON_SIZES } from '@/ui/icons/IconWrapper';
import { Colors } from '@/ui/theme/colors';
import { hitSlop, Spacing } from '@/ui/theme/spacing';
import { FONT_FAMILY, FONT_SIZE } from '@/ui/theme/type';
import { inputUnfocusedColor } from './InputStyles';

interface DropdownBoxProps {
  /**
   * While nothing is chosen, this has to equal `placeholder`. That comparison picks the
   * placeholder style and leaves out `aria-valuetext`.
   */
  value: string;
  placeholder: string;
  onPress: () => void;
  disabled?: boolean;
  errors: FieldErrors;
  /**
   * Finds the field's error in `errors`, and serves as the spoken label if `placeholder` is empty.
   */
  name: string;
}

/** The closed box of a select field. */
export function DropdownBox({
  value,
  placeholder,
  onPress,
  disabled = false,
  errors,
  name,
}: DropdownBoxProps) {
  const { fontScale } = useWindowDimensions();
  // `get` follows a path, so a nested name such as `address.state` finds its error too, which
  // plain indexing by the whole name would not.
  const error: FieldError | undefined = get(errors, name);
  return (
    <>
      <View style={fontScale > 1.2 ? DropdownBoxStyles.largeTextBox : DropdownBoxStyles.box}>
        <Tappable
          accessibilityHint={error?.message}
          accessibilityLabel={placeholder || name}
          accessibilityRole="button"
          aria-valuetext={value === placeholder ? undefined : value}
          disabled={disabled}
          hitSlop={hitSlop(16, 0)}
          onPress={onPress}
          style={DropdownBoxStyles.row}
        >
          <Text
            maxFontSizeMultiplier={1.5}
            numberOfLines={1}
            style={value === placeholder ? DropdownBoxStyles.placeholder : DropdownBoxStyles.value}
          >
            {value}
          </Text>
          <View style={DropdownBoxStyles.chevron}>
            <Icons.Chevron color={Colors.NEUTRAL_DARK} size={ICON_SIZES.MD} />
          </View>
        </Tappable>
      </View>
      <View
        style={[DropdownBoxStyles.line, error && { borderBottomColor: Colors.BRAND_PRIMARY }]}
      />
    </>
  );
}

const text = { fontFamily: FONT_FAMILY.ROBOTO.REGULAR, fontSize: FONT_SIZE.BODY.MD };

/**
 * Both boxes leave 24 points for the row (56 - 24 - 8 and 68 - 36 - 8). The one for large text
 * only adds 12 points above it.
 */
const DropdownBoxStyles = StyleSheet.create({
  box: { height: 56, paddingTop: 24, paddingBottom: 8 },
  largeTextBox: { height: 68, paddingTop: 36, paddingBottom: 8 },
  // As high as the two lines below a text field, so that fields in a row line up.
  line: { borderBottomWidth: 1, borderBottomColor: Colors.NEUTRAL_DARK, marginBottom: 2 },
  row: { height: '100%', flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  value: { ...text, color: inputUnfocusedColor, position: 'absolute', left: 0, right: Spacing.X10 },
  placeholder: { ...text, flex: 1 },
  chevron: { position: 'absolute', right: Spacing.X4 },
});
