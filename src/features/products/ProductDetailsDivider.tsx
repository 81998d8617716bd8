import { StyleSheet, View } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';

/** A band between the blocks of the page. Each block starts with its own. */
export const ProductDetailsDivider = () => <View style={styles.band} />;

const styles = StyleSheet.create({
  band: { height: Spacing.GUTTER, backgroundColor: Colors.GRAY_50 },
});
