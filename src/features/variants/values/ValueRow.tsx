import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { SnapRow } from '@/platform/SnapRow';
import { SNAP_ALIGNMENT } from '@/ui/controls/snapAlignment';
import { Spacing } from '@/ui/theme/spacing';

interface ValuesProps {
  children: ReactNode[];
}

/** Blocks side by side. Most are as wide as their least width. */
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
  /** Of one value. */
  width: number;
  gap: number;
  /** More values than these are swiped through. */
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
  // Room for the marks that hang over the lower borders.
  row: { flexDirection: 'row', paddingHorizontal: Spacing.GUTTER, paddingBottom: Spacing.X2 },
  short: { flexWrap: 'wrap' },
});
