/*
 * Renders a text button whose look is merged from a named variant and individual props. The merged
 * look yields the colours, border and padding, which the pressable, its title and its optional
 * icons then share. A disabled button swaps the whole outer style for a fixed one. A press first
 * calls the function from the `ForgetFailures` context and then the caller's handler.
 */
import { type ReactNode, use } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Pressable } from '@/platform/Pressable';
import { Colors } from '@/ui/theme/colors';
import { hitSlop, Spacing } from '@/ui/theme/spacing';
import { FONT_FAMILY } from '@/ui/theme/type';
import { ForgetFailures } from './ForgetFailures';

/**
 * Doubles as the threshold for a larger touch area: lower buttons get extra `hitSlop`.
 */
export const DEFAULT_BUTTON_HEIGHT = 48;

/**
 * The required fields must come from the variant. The optional ones fall back to the button's
 * props when a variant leaves them out.
 */
interface Look {
  buttonColor: string;
  activeButtonColor: string;
  textColor: string;
  borderWidth: number;
  borderColor?: string;
  fontSize?: number;
  lineHeight?: number;
  height?: number;
}

/**
 * Has no text colour, so each variant that spreads it must add one.
 */
const white = { buttonColor: Colors.WHITE, activeButtonColor: Colors.GRAY_100, borderWidth: 1 };
/**
 * At a height of 34, below the default of 48, these variants get the extra touch area.
 */
const small = { fontSize: 14, lineHeight: 24, height: 34 };

/** The values of a variant take precedence over the props of the same name. */
const variants = {
  primary: {
    buttonColor: Colors.BRAND_PRIMARY,
    activeButtonColor: Colors.BRAND_PRIMARY_DARK,
    textColor: Colors.WHITE,
    borderWidth: 0,
  },
  secondary: {
    buttonColor: Colors.GRAY_700,
    activeButtonColor: Colors.GRAY_500,
    textColor: Colors.WHITE,
    borderWidth: 0,
  },
  tertiary: { ...white, textColor: Colors.GRAY_700 },
  small: {
    ...white,
    ...small,
    textColor: Colors.BRAND_PRIMARY,
    borderColor: Colors.BRAND_PRIMARY,
  },
  'small-tertiary': {
    ...white,
    ...small,
    textColor: Colors.GRAY_700,
    borderColor: Colors.GRAY_700,
  },
  'primary-outlined': {
    ...white,
    activeButtonColor: Colors.GRAY_300,
    textColor: Colors.BRAND_PRIMARY,
    borderColor: Colors.BRAND_PRIMARY,
  },
} satisfies Record<string, Look>;

export interface GlobalButtonProps {
  title?: string;
  /** Tells this button from others with the same title, for screen readers. */
  'aria-valuetext'?: string;
  onPress: () => void;
  variant?: keyof typeof variants;
  disabled?: boolean;
  /**
   * Blocks presses and fades the button to 0.6. This is checked before `isHidden`, so a button
   * that is both loading and hidden shows at 0.6.
   */
  isLoading?: boolean;
  /** Makes the button invisible. It still takes up space and can be pressed. */
  isHidden?: boolean;
  /**
   * Receives the title's colour, which is gray while the button is disabled.
   */
  renderIcon?: (color: string) => ReactNode;
  renderEndIcon?: (color: string) => ReactNode;
  highlightTitle?: string;
  highlightTitleColor?: string;
  /**
   * Applies at rest. While pressed, the variant's own active colour shows instead.
   */
  backgroundColorOverride?: string;
  textColorOverride?: string;
  /**
   * Takes effect for variants without a border colour of their own, such as `primary` and
   * `tertiary`. Setting it also makes the border 1 wide, even on `primary`, whose own width is 0.
   */
  borderColor?: string;
  borderRadius?: number;
  height?: number;
  fontSize?: number;
  lineHeight?: number;
  padding?: number;
}

export function GlobalButton({
  title,
  onPress,
  variant = 'primary',
  disabled = false,
  isLoading = false,
  isHidden = false,
  renderIcon,
  renderEndIcon,
  highlightTitle,
  highlightTitleColor = Colors.BRAND_PRIMARY,
  backgroundColorOverride,
  textColorOverride,
  borderColor,
  borderRadius = 4,
  height = DEFAULT_BUTTON_HEIGHT,
  fontSize = 18,
  lineHeight = 24,
  padding = 0,
  'aria-valuetext': value,
}: GlobalButtonProps) {
  // The context's default does nothing, so the button also works without a provider.
  const forgetFailures = use(ForgetFailures);
  // The variant is spread last: `small` with a `height` of 60 stays at 34, while `primary` defines
  // no height and would take the 60. An unknown variant at run time falls back to `primary`.
  const look = {
    borderColor,
    height,
    fontSize,
    lineHeight,
    ...(variants[variant] ?? variants.primary),
  };
  const textColor = textColorOverride ?? look.textColor;
  const titleColor = disabled ? Colors.GRAY_300 : textColor;
  // The disabled style has no side padding, so this must be 0 there as well. The end icon's offset
  // subtracts it: with a padding of 8, the icon moves 8 further out and keeps the same distance
  // from the button's edge.
  const sidePadding = disabled ? 0 : padding;

  // Without a border colour, `tertiary` gets a gray border because its width is 1, and `primary` a
  // transparent one because its width is 0.
  const box = {
    borderRadius,
    minHeight: look.height,
    paddingHorizontal: sidePadding,
    borderColor: look.borderColor ?? (look.borderWidth ? Colors.GRAY_700 : Colors.TRANSPARENT),
    borderWidth: look.borderColor ? 1 : look.borderWidth,
    opacity: isLoading ? 0.6 : isHidden ? 0 : 1,
  };
  const idleColor = backgroundColorOverride ?? look.buttonColor;

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={title}
      aria-busy={isLoading}
      aria-valuetext={value}
      disabled={disabled || isLoading}
      hitSlop={look.height < DEFAULT_BUTTON_HEIGHT ? hitSlop(5, 0) : undefined}
      onPress={() => {
        // Runs first, so that a failure toast raised by `onPress` itself isn't removed straight
        // away.
        forgetFailures();
        onPress();
      }}
      style={({ pressed }) =>
        disabled
          ? GlobalButtonStyles.disabled
          : [
              GlobalButtonStyles.button,
              box,
              { backgroundColor: pressed ? look.activeButtonColor : idleColor },
            ]
      }
    >
      <View style={GlobalButtonStyles.innerView}>
        {renderIcon && <View style={GlobalButtonStyles.icon}>{renderIcon(titleColor)}</View>}
        <Text
          style={[
            GlobalButtonStyles.buttonText,
            { color: titleColor, fontSize: look.fontSize, lineHeight: look.lineHeight },
          ]}
          maxFontSizeMultiplier={1.25}
        >
          {title}
          {highlightTitle ? (
            <Text
              style={{ color: disabled ? Colors.GRAY_300 : highlightTitleColor }}
              maxFontSizeMultiplier={1.6}
            >
              {` ${highlightTitle}`}
            </Text>
          ) : null}
        </Text>
        {renderEndIcon && (
          <View style={[GlobalButtonStyles.endIcon, { right: Spacing.X3 - sidePadding }]}>
            {renderEndIcon(textColor)}
          </View>
        )}
      </View>
    </Pressable>
  );
}

/**
 * `disabled` is used alone, without `button` or the computed box, so it has to repeat the
 * centering and set its own height, radius and border. `endIcon` is positioned absolutely, so it
 * doesn't push the title off centre.
 */
const GlobalButtonStyles = StyleSheet.create({
  button: { justifyContent: 'center' },
  innerView: { flexDirection: 'row', justifyContent: 'center', paddingHorizontal: Spacing.X1 },
  icon: { alignSelf: 'center', marginRight: 6 },
  endIcon: { position: 'absolute', top: 0 },
  buttonText: {
    flexShrink: 1,
    textAlign: 'center',
    fontFamily: FONT_FAMILY.OSWALD.SEMI_BOLD,
    letterSpacing: 1.05,
    textTransform: 'uppercase',
  },
  disabled: {
    justifyContent: 'center',
    minHeight: DEFAULT_BUTTON_HEIGHT,
    borderRadius: 4,
    borderWidth: 2,
    borderColor: Colors.GRAY_300,
    backgroundColor: Colors.WHITE,
  },
});
