import { StyleSheet, View } from 'react-native';
import { GlobalButton, type GlobalButtonVariant } from '@/ui/buttons/GlobalButton';
import { LoadingIndicator } from '@/ui/loaders/LoadingIndicator';
import { Spacing } from '@/ui/theme/spacing';

interface AlertModalFooterProps {
  primaryButtonTitle?: string;
  primaryButtonVariant?: GlobalButtonVariant;
  primaryButtonOnPress?: () => void;
  primaryButtonIsLoading?: boolean;
  /** Without it there is only the primary button. */
  secondaryButtonTitle?: string;
  secondaryButtonVariant?: GlobalButtonVariant;
  secondaryButtonOnPress?: () => void;
  secondaryButtonIsLoading?: boolean;
}

const doNothing = () => {};
const spinner = (color: string) => <LoadingIndicator color={color} />;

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
        <View style={styles.button}>
          <GlobalButton
            isLoading={secondaryButtonIsLoading}
            onPress={secondaryButtonOnPress}
            renderIcon={secondaryButtonIsLoading ? spinner : undefined}
            title={secondaryButtonTitle}
            variant={secondaryButtonVariant}
          />
        </View>
      )}
      <View style={styles.button}>
        <GlobalButton
          isLoading={primaryButtonIsLoading}
          onPress={primaryButtonOnPress}
          renderIcon={primaryButtonIsLoading ? spinner : undefined}
          title={primaryButtonTitle}
          variant={primaryButtonVariant}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: Spacing.X2,
    padding: Spacing.X3,
    paddingTop: Spacing.X2,
  },
  button: { flex: 1 },
});
