/*
 * Draws one button of a module, either as a filled button or as a text link with a chevron. A
 * press first logs the button's `clickId` and then hands its link to the handler from the module
 * context, so the surrounding context decides what following a link means.
 */
import { StyleSheet, Text } from 'react-native';
import { Pressable } from '@/platform/Pressable';
import { Icons } from '@/ui/icons/Icons';
import { Spacing } from '@/ui/theme/spacing';
import { FONT_FAMILY } from '@/ui/theme/type';
import { useContentModuleContext } from '../../links/ContentModuleContext';
import type { CtaModel } from './cta';
import { selectContentCTAButtonEvent } from './events';

interface CtaButtonProps {
  cta: CtaModel;
  /** Tells this button from others with the same label, for screen readers. */
  topic?: string;
  /**
   * Replaces the filled shape, so `bgColor` has no effect.
   */
  showAsLinks?: boolean;
  /** Uses a small button that fits on an image. */
  ctaIsStyled?: boolean;
}

export function CtaButton({
  cta,
  topic,
  showAsLinks = false,
  ctaIsStyled = false,
}: CtaButtonProps) {
  const { onPressContent } = useContentModuleContext();
  const { label, clickId, textColor, bgColor, link } = cta;

  // A button without a `clickId` logs nothing but still follows its link. The link may be
  // `undefined`, so the handler has to accept that.
  function follow() {
    if (clickId) selectContentCTAButtonEvent(clickId);
    onPressContent(link);
  }

  return (
    <Pressable
      accessibilityLabel={label}
      accessibilityRole="button"
      aria-valuetext={topic}
      onPress={follow}
      style={({ pressed }) => [
        showAsLinks ? styles.link : [styles.button, { backgroundColor: bgColor }],
        pressed && styles.pressed,
      ]}
    >
      <Text
        maxFontSizeMultiplier={1.5}
        style={[
          styles.label,
          showAsLinks || ctaIsStyled ? styles.small : styles.large,
          { color: textColor },
        ]}
      >
        {label}
      </Text>
      {showAsLinks && <Icons.Chevron color={textColor} direction="right" size={18} />}
    </Pressable>
  );
}

/**
 * Both shapes are at least 44 points high, which keeps short labels easy to press. The label can
 * shrink, so long text wraps beside the chevron.
 */
const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', minHeight: 44 },
  button: {
    // Stretches the button to the height of the one beside it.
    flexGrow: 1,
    justifyContent: 'center',
    minHeight: 44,
    paddingHorizontal: Spacing.X4,
    paddingVertical: 10,
    borderRadius: 4,
  },
  pressed: { opacity: 0.75 },
  label: {
    flexShrink: 1,
    letterSpacing: 1.05,
    textAlign: 'center',
    textTransform: 'uppercase',
  },
  small: { fontFamily: FONT_FAMILY.ROBOTO.MEDIUM, fontSize: 14 },
  large: { fontFamily: FONT_FAMILY.OSWALD.SEMI_BOLD, fontSize: 18 },
});
