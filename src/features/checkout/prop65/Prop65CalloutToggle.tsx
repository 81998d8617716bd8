/*
 * Draws the pressable bar that heads the expandable warning. It keeps no state: isOpen comes from
 * the parent and picks the callback, the chevron's direction and the state announced to screen
 * readers, so the three can't disagree.
 */
import { StyleSheet, Text } from 'react-native';
import { Prop65Messages } from '@/features/products/prop65Messages';
import { PressableWrapper } from '@/ui/buttons/PressableWrapper';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';

interface Prop65CalloutToggleProps {
  isOpen: boolean;
  /**
   * Called on a press while isOpen is true.
   */
  onRequestClose: () => void;
  /**
   * Called on a press while isOpen is false.
   */
  onRequestOpen: () => void;
}

/** The title of the warning. Pressing it shows the full text. */
export const Prop65CalloutToggle = ({
  isOpen,
  onRequestClose,
  onRequestOpen,
}: Prop65CalloutToggleProps) => (
  <PressableWrapper
    accessibilityRole="button"
    aria-expanded={isOpen}
    onPress={isOpen ? onRequestClose : onRequestOpen}
    style={styles.bar}
  >
    <Icons.AlertTriangleProp65 size={24} />
    <Text maxFontSizeMultiplier={2} style={styles.text}>
      <Text style={styles.warning}>WARNING: </Text>
      {Prop65Messages.PROP65_HEADER}
    </Text>
    <Icons.Chevron direction={isOpen ? 'up' : 'down'} />
  </PressableWrapper>
);

/**
 * The text may shrink, so a long or enlarged line wraps between the icons instead of pushing the
 * chevron out.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.X2,
    paddingVertical: Spacing.X2,
  },
  text: { ...BodyTextStyles.medium, flexShrink: 1, color: Colors.TEXT },
  warning: { fontFamily: FONT_FAMILY.ROBOTO.BOLD },
});
