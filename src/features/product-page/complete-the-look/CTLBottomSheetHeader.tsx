/*
 * Shows the position within a look, such as "2 of 3", between two arrows. It keeps no index
 * itself: a tap reports the wanted index through `onTurn`, and the parent passes the new one back.
 */
import { useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { selectIsPendingProductDetails } from '@/features/products/details/selectors';
import { useProductIdSelector } from '@/features/products/ProductIdContext';
import { IconButton } from '@/ui/buttons/IconButton';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';

/** After a tap, further taps are ignored for this many milliseconds. */
const ONE_TAP = 500;

interface CTLBottomSheetHeaderProps {
  /**
   * Counts from 0; the text adds 1 for the shopper.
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
  // A ref, because the time of the last turn must be up to date for the very next tap and needs no
  // new render. Starting at 0 lets the first tap through.
  const lastTurn = useRef(0);

  function turnTo(index: number) {
    // Ignored taps don't extend the wait. Of taps at 0, 300 and 600 ms, the first and the third
    // turn the page.
    if (Date.now() - lastTurn.current < ONE_TAP) return;
    lastTurn.current = Date.now();
    onTurn(index);
  }
  const arrow = (name: string, direction: 'left' | 'right', index: number) => {
    // For the first of 3 products, the left arrow gets index -1 and is missing, while the right
    // one gets 1. An arrow that is only waiting for the product to load is disabled too, but
    // without the `missing` style.
    const exists = index >= 0 && index < totalCount;
    return (
      <IconButton
        label={name}
        disabled={!exists || isPending}
        onPress={() => turnTo(index)}
        style={!exists && styles.missing}
      >
        <Icons.Chevron color={Colors.BLACK} direction={direction} />
      </IconButton>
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
  text: { ...BodyTextStyles.medium, color: Colors.TEXT },
});
