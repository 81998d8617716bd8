import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { usePaddingBottom } from './usePaddingBottom';

interface SheetRowsProps {
  children: ReactNode;
  /** Always in sight. */
  footer: ReactNode;
}

/** Rows that scroll within a sheet, above the button that ends it. */
export function SheetRows({ children, footer }: SheetRowsProps) {
  const paddingBottom = usePaddingBottom();
  return (
    <>
      <ScrollView style={styles.rows}>{children}</ScrollView>
      <View style={[styles.footer, { paddingBottom }]}>{footer}</View>
    </>
  );
}

const styles = StyleSheet.create({
  rows: {
    flexGrow: 0,
    maxHeight: 373,
    borderTopWidth: 1,
    borderTopColor: Colors.GRAY_100,
  },
  footer: {
    paddingTop: Spacing.X3,
    paddingHorizontal: Spacing.GUTTER_TEXT,
    borderTopWidth: 1,
    borderTopColor: Colors.GRAY_100,
  },
});
