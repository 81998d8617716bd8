import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { SnapRow } from '@/platform/scrolling/SnapRow';
import { SNAP_ALIGNMENT } from '@/ui/controls/snapAlignment';
import { Spacing } from '@/ui/theme/spacing';

interface ValuesProps {
  children: ReactNode[];
}

/** A row of boxes. The width is an estimate: most boxes have their minimum width. */
export const BlockRow = ({ children }: ValuesProps) => (
  <ValueRow gap={10} most={2} width={52}>
    {children}
  </ValueRow>
);

export const ThumbnailRow = ({ children }: ValuesProps) => (
  <ValueRow gap={4} most={4} width={useWindowDimensions().width / 5}>
    {children}
  </ValueRow>
);

interface ValueRowProps extends ValuesProps {
  /** The width of one value. */
  width: number;
  gap: number;
  /** If there are more values than this, the row scrolls. */
  most: number;
}

function ValueRow({ width, gap, most, children }: ValueRowProps) {
  const row = [styles.row, { gap }];
  if (children.length <= most) return <View style={[row, styles.short]}>{children}</View>;
  return (
    <SnapRow contentContainerStyle={row} interval={width + gap} snapToAlignment={SNAP_ALIGNMENT}>
      {children}
    </SnapRow>
  );
}

const styles = StyleSheet.create({
  // Leaves room for the check marks that overlap the lower borders.
  row: { flexDirection: 'row', paddingHorizontal: Spacing.GUTTER, paddingBottom: Spacing.X2 },
  short: { flexWrap: 'wrap' },
});
