import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { ErrorBox } from '@/ui/controls/ErrorBox';
import { buttonSpinner } from '@/ui/loaders/buttonSpinner';
import { BottomBar } from '@/ui/screens/BottomBar';
import { KeyboardAwareScrollView } from '@/ui/screens/KeyboardAwareScrollView';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';

interface StepPageProps {
  errorMessage?: string;
  title?: string;
  subtitle?: string;
  children?: ReactNode;
  aboveButton?: ReactNode;
  belowButton?: ReactNode;
  buttonTitle: string;
  disabled?: boolean;
  isPending?: boolean;
  onSubmit: () => void;
}

/** One question of a flow, with the button that leads on always in sight. */
export const StepPage = ({
  errorMessage,
  title,
  subtitle,
  children,
  aboveButton,
  belowButton,
  buttonTitle,
  disabled = false,
  isPending = false,
  onSubmit,
}: StepPageProps) => (
  <View style={styles.page}>
    <ErrorBox message={errorMessage} />
    <KeyboardAwareScrollView contentContainerStyle={styles.content}>
      {title && (
        <Text maxFontSizeMultiplier={1.5} role="heading" style={styles.title}>
          {title}
        </Text>
      )}
      {subtitle && (
        <Text maxFontSizeMultiplier={1.5} style={styles.subtitle}>
          {subtitle}
        </Text>
      )}
      {children}
    </KeyboardAwareScrollView>
    <BottomBar>
      <View style={styles.buttons}>
        {aboveButton}
        <GlobalButton
          disabled={disabled}
          isLoading={isPending}
          onPress={onSubmit}
          renderIcon={buttonSpinner(isPending)}
          title={buttonTitle}
        />
        {belowButton}
      </View>
    </BottomBar>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.WHITE },
  content: { paddingTop: Spacing.X8, paddingBottom: Spacing.X6 },
  title: {
    ...HeadingTextStyles.title2,
    fontSize: 28,
    lineHeight: 36,
    paddingHorizontal: Spacing.GUTTER_TEXT,
    color: Colors.TEXT,
  },
  buttons: { gap: Spacing.X3 },
  subtitle: {
    ...BodyTextStyles.medium,
    marginTop: Spacing.X2,
    marginBottom: Spacing.X4,
    paddingHorizontal: Spacing.GUTTER_TEXT,
    color: Colors.TEXT_SUBTLE,
  },
});
