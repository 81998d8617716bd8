/*
 * Lays a "Skip" button over a page, below the status bar or notch thanks to the safe area inset.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TextButton } from '@/ui/buttons/TextButton';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';

/** A button in the top right corner that skips a step. */
export function SkipButton({ onPress }: { onPress: () => void }) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.corner, { top: top + Spacing.X3 }]}>
      <TextButton color={Colors.BRAND_PRIMARY_DARK} onPress={onPress} title="Skip" />
    </View>
  );
}

/**
 * The absolute position takes the button out of the layout, so it must be rendered after the page
 * to lie on top of it.
 */
const styles = StyleSheet.create({ corner: { position: 'absolute', right: Spacing.X5 } });
