import { StyleSheet, View } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';

/** The band between two blocks of the page. */
export const ProductDetailsDivider = () => <View style={styles.band} />;

const styles = StyleSheet.create({
  band: { height: Spacing.GUTTER, backgroundColor: Colors.GRAY_50 },
});
