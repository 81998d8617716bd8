/*
 * Puts a scrolling list above a footer and lets the parent scroll a row into view through a
 * handle. Layout and scroll events store the visible height and the offset in refs, so scrolling
 * causes no render. `showEnd` works from these two values.
 */
import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import { type LayoutRectangle, ScrollView, StyleSheet, View } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { usePaddingBottom } from './usePaddingBottom';

export interface SheetRowsHandle {
  /** Scrolls down until the end of the row is visible. */
  showEnd(row: LayoutRectangle): void;
}

interface SheetRowsProps {
  children: ReactNode;
  /** Always visible. */
  footer: ReactNode;
  ref?: Ref<SheetRowsHandle>;
}

/** Scrolling rows in a sheet, above a fixed footer. */
export function SheetRows({ children, footer, ref }: SheetRowsProps) {
  const paddingBottom = usePaddingBottom();
  const rows = useRef<ScrollView>(null);
  const top = useRef(0);
  const height = useRef(0);

  useImperativeHandle(ref, () => ({
    showEnd(row) {
      // `row` must be measured within the scrolled content. With an offset of 100 and a height of
      // 373, the view ends at 473. A row at 450 with a height of 60 ends at 510, so 37 are hidden
      // and the list scrolls to 137. Zero or less means that the end isn't below the view, and
      // nothing moves.
      const hidden = row.y + row.height - (top.current + height.current);
      if (hidden > 0) rows.current?.scrollTo({ y: top.current + hidden });
    },
  }));

  return (
    <>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        onLayout={({ nativeEvent }) => {
          height.current = nativeEvent.layout.height;
        }}
        onScroll={({ nativeEvent }) => {
          top.current = nativeEvent.contentOffset.y;
        }}
        ref={rows}
        scrollEventThrottle={16}
        style={styles.rows}
      >
        {children}
      </ScrollView>
      <View style={[styles.footer, { paddingBottom }]}>{footer}</View>
    </>
  );
}

/**
 * Without growth, a short list is only as high as its rows, and the footer follows directly.
 */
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
