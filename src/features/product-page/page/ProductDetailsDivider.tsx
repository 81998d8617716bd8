import { StyleSheet, View } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';

/** The band that parts a block of the page from the one before: each block begins with its own. */
export const ProductDetailsDivider = () => <View style={styles.band} />;

const styles = StyleSheet.create({
  band: { height: Spacing.GUTTER, backgroundColor: Colors.GRAY_50 },
});
