import { StyleSheet, View } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { PRODUCT_SUMMARY_HEIGHT } from './summaryBar';

/** Leaves space for the summary bar below the last block. */
export const ProductDetailsFooter = () => <View style={styles.footer} />;

const styles = StyleSheet.create({
  footer: { flexGrow: 1, height: PRODUCT_SUMMARY_HEIGHT, backgroundColor: Colors.GRAY_50 },
});
