import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';

/** Asks the shopper to verify their email address before they sign in. */
export function AccountVerificationMessage({
  showVerificationMessage,
}: {
  showVerificationMessage: boolean;
}) {
  if (!showVerificationMessage) return null;
  return (
    <View style={styles.band}>
      <Text maxFontSizeMultiplier={1.5} role="status" style={styles.text}>
        A verification email was sent to your email address. Please verify your account before
        logging in.
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  band: { paddingHorizontal: 6, paddingVertical: Spacing.GUTTER, backgroundColor: Colors.YELLOW },
  text: { ...BodyTextStyles.small, fontWeight: '600', textAlign: 'center' },
});
