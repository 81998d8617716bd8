import { StyleSheet, View } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { PRODUCT_SUMMARY_HEIGHT } from './summaryBar';

/** Lets the last block be scrolled clear of the summary bar. */
export const ProductDetailsFooter = () => <View style={styles.footer} />;

const styles = StyleSheet.create({
  footer: { flexGrow: 1, height: PRODUCT_SUMMARY_HEIGHT, backgroundColor: Colors.GRAY_50 },
});
