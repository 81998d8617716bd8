/*
 * Renders the general text field of a form, as a single line or as a text area, with an optional
 * dollar sign, camera button and character count. Typed text passes through `onChangeReplace`, if
 * given, into the field from `useFormField`, and the stored value then drives the count. The
 * field's state also moves the label and colors the underline. The box height and the multiline
 * behavior are separate settings, so a high box can still hold a single line.
 */
import type { FieldValues } from 'react-hook-form';
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  useWindowDimensions,
  View,
} from 'react-native';
import { Keyboard } from '@/platform/keyboard';
import { isAndroid } from '@/platform/os';
import { Pressable } from '@/platform/Pressable';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { ICON_HIT_SLOP } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_SIZE, LINE_HEIGHT } from '@/ui/theme/type';
import { type EntryProps, FieldEntry } from './FieldEntry';
import { FieldError } from './FieldError';
import { InputAnimatedTextLabel } from './InputAnimatedTextLabel';
import { InputBottomLine } from './InputBottomLine';
import { BASE_INPUT_HEIGHT, besideText, inputFocusedColor } from './InputStyles';
import { type FormFieldProps, useFormField } from './useFormField';

interface InputTextProps<Values extends FieldValues> extends EntryProps, FormFieldProps<Values> {
  /**
   * Handed to `useFormField` as the field's initial value.
   */
  defaultValue?: string;
  /** Names the field for screen readers if it has no visible label. */
  accessibilityLabel?: string;
  /** Makes it a text area, as high as `textAreaBoxHeight` fields. */
  isTextAreaBox?: boolean;
  /**
   * Matters only together with `isTextAreaBox`. With 3, the box is 168 high; if `disableMultiline`
   * is set too, a bottom padding of 56 * 2 = 112 leaves the top 56 for the line.
   */
  textAreaBoxHeight?: number;
  /**
   * Keeps the height of a text area but takes a single line of text.
   */
  disableMultiline?: boolean;
  showCharacterCount?: boolean;
  /**
   * The sign is drawn beside the input and isn't part of the stored value. It is left out while
   * the label state is 'Empty'.
   */
  showDollarSign?: boolean;
  showCameraIcon?: boolean;
  /**
   * Called by the camera button, so it has no effect without `showCameraIcon`.
   */
  iconOnPress?: () => void;
  textStyle?: StyleProp<TextStyle>;
  /** Changes the typed text before it is stored. */
  onChangeReplace?: (text: string) => string;
  /** Sets `blurOnSubmit`. Has no effect on Android. */
  blurOverride?: boolean;
}

/**
 * The default of `accessibilityLabel` reads `placeholderLabel` and `placeholder`, so both must
 * come before it. `maxLength` limits the input and is also the total in the character count.
 */
export function InputText<Values extends FieldValues>({
  control,
  errors,
  name,
  rules,
  defaultValue,
  placeholderLabel = '',
  placeholderLabelDetails,
  placeholder,
  accessibilityLabel = placeholderLabel || placeholder,
  isTextAreaBox = false,
  textAreaBoxHeight = 3,
  disableMultiline = false,
  maxLength = 255,
  editable = true,
  showCharacterCount = false,
  showDollarSign = false,
  showCameraIcon = false,
  iconOnPress,
  textStyle,
  onChangeReplace,
  blurOverride,
  onSubmitEditing,
  ...entry
}: InputTextProps<Values>) {
  // Fields without a name share the key 'unknown', so a form with several fields must name them.
  const field = useFormField({ control, errors, name: name ?? 'unknown', rules, defaultValue });
  // The hook renders the field again when the phone's font size changes. A scale of 1 gives the
  // label 18 of room, 1.5 gives 1.5 * 1.5 * 18 = 40.5, and 2 gives 2 * 2 * 18 = 72, because the
  // second factor stays at 2 above 1.5.
  const { fontScale } = useWindowDimensions();
  // Counts the stored text, after `onChangeReplace`, which can differ in length from what was
  // typed.
  const length = field.value.length;
  const isMultiline = isTextAreaBox && !disableMultiline;

  // A `placeholder` holds the label in its 'Active' state, so that the two don't overlap in an
  // empty field. Fields that aren't editable have no underline. `textStyle` comes last among the
  // entry's styles and so overrides the heights and paddings before it.
  return (
    <View>
      <View
        style={isTextAreaBox && !!placeholderLabel && { paddingBottom: roomForLabel(fontScale) }}
      >
        <InputAnimatedTextLabel
          animationState={placeholder ? 'Active' : field.labelState}
          placeholderLabel={placeholderLabel}
          placeholderLabelDetails={placeholderLabelDetails}
        />
      </View>
      <View style={styles.row}>
        {showDollarSign && field.labelState !== 'Empty' && (
          <Text maxFontSizeMultiplier={1.5} style={[styles.dollar, textStyle]}>
            {'$ '}
          </Text>
        )}
        <FieldEntry
          autoComplete="off"
          textAlignVertical={isTextAreaBox ? 'top' : undefined}
          {...entry}
          accessibilityLabel={accessibilityLabel}
          blurOnSubmit={blurOverride}
          editable={editable}
          field={field}
          maxLength={maxLength}
          multiline={isMultiline}
          onChangeText={(text) => field.change(onChangeReplace ? onChangeReplace(text) : text)}
          onSubmitEditing={(event) => {
            // Closes the keyboard before the caller's handler runs, so the handler can still move
            // the focus to another field.
            if (isAndroid() && isTextAreaBox && disableMultiline) Keyboard.dismiss();
            onSubmitEditing?.(event);
          }}
          placeholder={placeholder}
          placeholderTextColor={Colors.GRAY_500}
          spellCheck={isTextAreaBox}
          style={[
            styles.entry,
            isTextAreaBox && [styles.area, { height: BASE_INPUT_HEIGHT * textAreaBoxHeight }],
            // Browsers would center the single line in the high box.
            isTextAreaBox &&
              disableMultiline && { paddingBottom: BASE_INPUT_HEIGHT * (textAreaBoxHeight - 1) },
            textStyle,
          ]}
          // Without this, the return key of a text area starts a new line and submits nothing.
          submitBehavior={isMultiline && onSubmitEditing ? 'submit' : undefined}
        />
        {showCameraIcon && (
          <Pressable
            accessibilityHint="Uses camera to scan barcodes"
            accessibilityLabel="camera icon"
            accessibilityRole="button"
            hitSlop={ICON_HIT_SLOP}
            onPress={iconOnPress}
            style={besideText}
          >
            <Icons.Camera />
          </Pressable>
        )}
      </View>
      {editable && <InputBottomLine errors={field.error} isFocused={field.state === 'Focused'} />}
      {showCharacterCount && (
        <Text style={[styles.count, length === maxLength && styles.full]}>
          {length}/{maxLength}
        </Text>
      )}
      <FieldError error={field.error} id={field.errorId} keepsRoom />
    </View>
  );
}

/** The space for the label above a text area, which grows with the phone's font size. */
const roomForLabel = (fontScale: number) => fontScale * (fontScale > 1.5 ? 2 : fontScale) * 18;

/**
 * The entry's paddings of 24 and 8 put its text (24 - 8) / 2 = 8 below the middle of the row, so
 * the centered dollar sign is moved down by the same 8. `minWidth: 0` lets the entry shrink to
 * make room for what stands beside it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  entry: { flex: 1, minWidth: 0, lineHeight: FONT_SIZE.BODY.MD },
  area: { lineHeight: LINE_HEIGHT.BODY.SM },
  dollar: { ...BodyTextStyles.medium, color: inputFocusedColor, top: 8 },
  count: { ...BodyTextStyles.small, color: Colors.GRAY_500, textAlign: 'right' },
  full: { color: Colors.BRAND_PRIMARY },
});
