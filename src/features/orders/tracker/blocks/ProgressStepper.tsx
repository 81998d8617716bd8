/*
 * Draws a row of labeled dots joined by lines, filled up to the current step. The position of
 * `currentStep` in `steps` decides everything else: which dots are filled, their colors, and which
 * label is announced as reached.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';

interface ProgressStepperProps {
  /**
   * Must not contain duplicates, as the texts are also the React keys.
   */
  steps: string[];
  /** One of `steps`, in any letter case. With any other text, no step is marked as reached. */
  currentStep: string;
}

const DOT = 16;

/**
 * Being current wins over being done. With three steps and the second one current, the colors are
 * GRAY_700, BRAND_PRIMARY and GRAY_300; with the third one current, it turns GREEN.
 */
const colorOf = (isCurrent: boolean, isLast: boolean, isDone: boolean) => {
  if (isCurrent) return isLast ? Colors.GREEN : Colors.BRAND_PRIMARY;
  return isDone ? Colors.GRAY_700 : Colors.GRAY_300;
};

export function ProgressStepper({ steps, currentStep }: ProgressStepperProps) {
  // Is -1 if nothing matches. No index is less than or equal to that, so every dot stays empty.
  const current = steps.findIndex((step) => step.toLowerCase() === currentStep.toLowerCase());
  return (
    <View style={styles.row}>
      {steps.map((step, index) => {
        const isReached = index <= current;
        const color = colorOf(index === current, index === steps.length - 1, isReached);
        return (
          <View key={step} style={styles.step}>
            {index > 0 && <View style={[styles.line, isReached && styles.walked]} />}
            <View style={[styles.ring, { borderColor: color }]}>
              {isReached && <View style={[styles.disc, { backgroundColor: color }]} />}
            </View>
            <Text
              accessibilityLabel={index === current ? `${step}, reached` : step}
              // Browsers don't read the label of a text.
              aria-current={index === current ? 'step' : undefined}
              maxFontSizeMultiplier={1.25}
              style={[styles.label, index === current && styles.currentLabel]}
            >
              {step}
            </Text>
          </View>
        );
      })}
    </View>
  );
}

/**
 * The line starts at the center of the previous step and ends at the center of this one, which
 * works because `flex: 1` makes the steps equally wide. Its margins cut off half a dot at both
 * ends: with steps 100 wide, it runs from -42 to 42 around this step's left edge. The ring's
 * border leaves 14 inside, so the disc of 12 has a gap of 1 around it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  step: { flex: 1, alignItems: 'center', gap: 4 },
  // Connects the previous step's dot with this one.
  line: {
    position: 'absolute',
    top: DOT / 2,
    left: '-50%',
    right: '50%',
    height: 1,
    marginHorizontal: DOT / 2,
    backgroundColor: Colors.GRAY_300,
  },
  walked: { backgroundColor: Colors.GRAY_700 },
  ring: {
    width: DOT,
    height: DOT,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: DOT / 2,
    borderWidth: 1,
    backgroundColor: Colors.WHITE,
  },
  disc: { width: 12, height: 12, borderRadius: 6 },
  label: {
    ...BodyTextStyles.extraSmall,
    paddingHorizontal: Spacing.X1,
    color: Colors.NEUTRAL_DARK,
    textAlign: 'center',
  },
  currentLabel: { color: Colors.GRAY_700 },
});
