/*
 * Draws a position such as "2 of 5" between two arrows that lead to the previous and the next
 * product. The row holds no index of its own: an arrow hands the neighbouring index to `onTurn`,
 * and the new position shows once the parent passes it back as `currentIndex`. Both arrows are
 * disabled while the product's details are pending.
 */
import { useRef } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useProductIdSelector } from '@/features/products/components/ProductIdContext';
import { selectIsPendingProductDetails } from '@/features/products/details/selectors';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { ICON_HIT_SLOP, Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';

/** Milliseconds in which a second tap turns no further page. */
const ONE_TAP = 500;

interface CTLBottomSheetHeaderProps {
  /**
   * Counts from zero and is shown plus one, so index 0 of 3 products reads "1 of 3".
   */
  currentIndex: number;
  totalCount: number;
  onTurn: (index: number) => void;
}

export function CTLBottomSheetHeader({
  currentIndex,
  totalCount,
  onTurn,
}: CTLBottomSheetHeaderProps) {
  const isPending = useProductIdSelector(selectIsPendingProductDetails);
  // A ref, because the time must outlast a render but needn't cause one. Starting at 0 lets the
  // first tap through.
  const lastTurn = useRef(0);

  function turnTo(index: number) {
    // Ignored taps don't move the time: of taps at 0, 300 and 600 ms, only the one at 300 is
    // dropped.
    if (Date.now() - lastTurn.current < ONE_TAP) return;
    lastTurn.current = Date.now();
    onTurn(index);
  }
  const arrow = (name: string, direction: 'left' | 'right', index: number) => {
    // With 3 products, the last one has index 2, so its next index 3 fails this check. That dims
    // the arrow as well as disabling it, whereas pending details only disable it.
    const exists = index >= 0 && index < totalCount;
    return (
      <Pressable
        accessibilityLabel={name}
        disabled={!exists || isPending}
        hitSlop={ICON_HIT_SLOP}
        onPress={() => turnTo(index)}
        role="button"
        style={({ pressed }) => [!exists && styles.missing, pressed && styles.pressed]}
      >
        <Icons.Chevron color={Colors.BLACK} direction={direction} />
      </Pressable>
    );
  };

  return (
    <View style={styles.header}>
      {arrow('Previous product', 'left', currentIndex - 1)}
      <Text accessibilityLiveRegion="polite" maxFontSizeMultiplier={1.5} style={styles.text}>
        {`${currentIndex + 1} of ${totalCount}`}
      </Text>
      {arrow('Next product', 'right', currentIndex + 1)}
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.X4,
    paddingBottom: Spacing.X4,
    borderBottomColor: Colors.GRAY_100,
    borderBottomWidth: 1,
  },
  missing: { opacity: 0.3 },
  pressed: { opacity: 0.6 },
  text: { ...BodyTextStyles.medium, color: Colors.TEXT },
});
