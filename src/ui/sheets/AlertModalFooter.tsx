/*
 * Draws one or two alert buttons side by side. Each button sits in a wrapper that takes an equal
 * share of the row, so a lone primary button fills it. A press runs only the handler from the
 * props, so that handler has to close the alert if it should close.
 */
import { StyleSheet, View } from 'react-native';
import { GlobalButton, type GlobalButtonProps } from '@/ui/buttons/GlobalButton';
import { buttonSpinner } from '@/ui/loaders/buttonSpinner';
import { Spacing } from '@/ui/theme/spacing';

interface AlertModalFooterProps {
  primaryButtonTitle?: string;
  primaryButtonVariant?: GlobalButtonProps['variant'];
  primaryButtonOnPress?: () => void;
  primaryButtonIsLoading?: boolean;
  /** Without it, only the primary button is shown. */
  secondaryButtonTitle?: string;
  secondaryButtonVariant?: GlobalButtonProps['variant'];
  secondaryButtonOnPress?: () => void;
  secondaryButtonIsLoading?: boolean;
}

/**
 * Stands in for an omitted handler, so that a button without one can still be pressed.
 */
const doNothing = () => {};

/**
 * The defaults replace only `undefined`. An empty secondary title hides that button, while an
 * empty primary title is passed on as it is.
 */
export function AlertModalFooter({
  primaryButtonTitle = 'Ok',
  primaryButtonVariant = 'primary',
  primaryButtonOnPress = doNothing,
  primaryButtonIsLoading = false,
  secondaryButtonTitle = '',
  secondaryButtonVariant = 'tertiary',
  secondaryButtonOnPress = doNothing,
  secondaryButtonIsLoading = false,
}: AlertModalFooterProps) {
  return (
    <View style={styles.row}>
      {!!secondaryButtonTitle && (
        <FooterButton
          isLoading={secondaryButtonIsLoading}
          onPress={secondaryButtonOnPress}
          title={secondaryButtonTitle}
          variant={secondaryButtonVariant}
        />
      )}
      <FooterButton
        isLoading={primaryButtonIsLoading}
        onPress={primaryButtonOnPress}
        title={primaryButtonTitle}
        variant={primaryButtonVariant}
      />
    </View>
  );
}

/**
 * `renderIcon` comes after the spread, so it wins over a `renderIcon` in the props.
 */
const FooterButton = (button: GlobalButtonProps) => (
  <View style={styles.button}>
    <GlobalButton {...button} renderIcon={buttonSpinner(button.isLoading)} />
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: Spacing.X2,
    padding: Spacing.X3,
    paddingTop: Spacing.X2,
  },
  button: { flex: 1 },
});
