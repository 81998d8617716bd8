/*
 * Lays out a titled strip of cards that scrolls sideways and snaps. While the products load, an
 * indicator fills a box of the estimated height of the cards, so the content below moves little
 * when they arrive. The children are drawn only once `isPending` is false.
 */
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { SnapRow, type SnapRowProps } from '@/platform/scrolling/SnapRow';
import { FullScreenActivityIndicator } from '@/ui/loaders/FullScreenActivityIndicator';
import { ModuleLineBreakTitle } from '@/ui/text/ModuleLineBreakTitle';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { HeadingTextStyles } from '@/ui/theme/type';

interface ProductRowProps extends Pick<SnapRowProps, 'snapToAlignment'> {
  title?: string;
  /** Whether the products are still loading. The row already has its height then. */
  isPending: boolean;
  children: ReactNode;
}

/** A horizontal row of product cards with a title. */
export function ProductRow({ title, isPending, children, snapToAlignment }: ProductRowProps) {
  // The height follows the text size only up to 1.5, the limit that the card texts have too. On a
  // window 390 wide it is 150 + 160 = 310 at normal size, and 150 + 240 = 390 at a scale of 2.
  const { width, fontScale } = useWindowDimensions();
  // Roughly the height of a picture with its texts.
  const height = width / 2.6 + 160 * Math.min(fontScale, 1.5);
  // The snap interval is a third of the window, 130 at a width of 390, so the cards passed in need
  // to match that width.
  return (
    <View style={styles.row}>
      <ModuleLineBreakTitle title={title} titleStyle={styles.title} />
      {isPending ? (
        <View style={{ height }}>
          <FullScreenActivityIndicator />
        </View>
      ) : (
        <SnapRow
          contentContainerStyle={styles.cards}
          interval={width / 3}
          snapToAlignment={snapToAlignment}
        >
          {children}
        </SnapRow>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { paddingVertical: Spacing.X2, backgroundColor: Colors.WHITE },
  title: {
    ...HeadingTextStyles.title2,
    marginTop: Spacing.X3,
    paddingHorizontal: Spacing.GUTTER,
    textAlign: 'center',
  },
  cards: { padding: Spacing.X2 },
});
