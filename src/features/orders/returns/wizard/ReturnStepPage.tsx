/*
 * Lays out a step as an error box, scrolling content and a bottom bar with two buttons. It knows
 * nothing of the flow: the step passes the handlers that move it. ReturnSection and ReturnProduct
 * are the building blocks for the content.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { ErrorBox } from '@/ui/controls/ErrorBox';
import { buttonSpinner } from '@/ui/loaders/buttonSpinner';
import { BottomBar } from '@/ui/screens/BottomBar';
import { KeyboardAwareScrollView } from '@/ui/screens/KeyboardAwareScrollView';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';

interface ReturnStepPageProps {
  /**
   * Leaving this undefined gives "Continue", so a step can pass undefined when it needs no special
   * text.
   */
  nextText?: string;
  nextDisabled?: boolean;
  onPressNext: () => void;
  prevDisabled?: boolean;
  onPressPrev: () => void;
  /**
   * Disables both buttons, whatever the other two flags say, so the shopper can neither submit
   * twice nor step back during a request. The spinner appears on the next button.
   */
  isPending?: boolean;
  /** Shown above the scrolling content, so it is always visible. */
  error?: string;
  children: ReactNode;
}

/** A step of a return, with buttons to continue and to go back. */
export const ReturnStepPage = ({
  nextText = 'Continue',
  nextDisabled = false,
  onPressNext,
  prevDisabled = false,
  onPressPrev,
  isPending = false,
  error,
  children,
}: ReturnStepPageProps) => (
  <>
    <ErrorBox message={error} />
    <KeyboardAwareScrollView contentContainerStyle={styles.sections}>
      {children}
    </KeyboardAwareScrollView>
    <BottomBar>
      <View style={styles.buttons}>
        <View style={styles.half}>
          <GlobalButton
            disabled={prevDisabled || isPending}
            onPress={onPressPrev}
            title="Previous"
            variant="tertiary"
          />
        </View>
        <View style={styles.half}>
          <GlobalButton
            disabled={nextDisabled || isPending}
            onPress={onPressNext}
            renderIcon={buttonSpinner(isPending)}
            title={nextText}
          />
        </View>
      </View>
    </BottomBar>
  </>
);

/**
 * Adds the gutter around its content. A product row inside it goes in ReturnProduct, which cancels
 * that gutter at the sides.
 */
export const ReturnSection = ({ children }: { children: ReactNode }) => (
  <View style={styles.section}>{children}</View>
);

/** Makes a product row as wide as its section, because the row has its own padding. */
export const ReturnProduct = ({ children }: { children: ReactNode }) => (
  <View style={styles.product}>{children}</View>
);

/**
 * The negative margin of product must stay equal to the section's padding, or rows would overflow
 * the section or be indented.
 */
const styles = StyleSheet.create({
  sections: { gap: Spacing.X2 },
  section: { gap: Spacing.X3, padding: Spacing.GUTTER, backgroundColor: Colors.WHITE },
  product: { marginHorizontal: -Spacing.GUTTER },
  buttons: { flexDirection: 'row', gap: Spacing.X3 },
  half: { flex: 1 },
});
