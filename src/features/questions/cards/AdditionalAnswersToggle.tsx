/*
 * Draws the line that shows or hides the answers after the first one, or nothing if there are no
 * others. It holds no state: the parent passes `isOpen` and decides what a press does.
 */
import { StyleSheet, Text, View } from 'react-native';
import { countOf } from '@/core/text/countOf';
import { Tappable } from '@/ui/buttons/Tappable';
import { Hr } from '@/ui/headers/Hr';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';

interface AdditionalAnswersToggleProps {
  /** Includes the first answer, which is always shown. */
  answerCount: number;
  isOpen: boolean;
  onToggle: () => void;
}

export function AdditionalAnswersToggle({
  answerCount,
  isOpen,
  onToggle,
}: AdditionalAnswersToggleProps) {
  // With 4 answers the label is "See 3 other answers". With 1 or 0 the result is 0 or -1, and the
  // check below hides the whole line, including its rules.
  const others = answerCount - 1;
  if (others < 1) return null;
  return (
    <Tappable accessibilityRole="button" aria-expanded={isOpen} onPress={onToggle}>
      <Hr marginVertical={Spacing.X3} />
      <View style={styles.line}>
        <Text maxFontSizeMultiplier={2} style={styles.label}>
          {`${isOpen ? 'Hide' : 'See'} ${countOf(others, 'other answer')}`}
        </Text>
        <Icons.Chevron color={Colors.BRAND_PRIMARY} direction={isOpen ? 'up' : 'down'} />
      </View>
      <Hr marginVertical={Spacing.X3} />
    </Tappable>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: Spacing.X1 },
  label: {
    ...BodyTextStyles.medium,
    fontFamily: FONT_FAMILY.ROBOTO.MEDIUM,
    color: Colors.BRAND_PRIMARY,
  },
});
