/*
 * Shows the popular filters as a strip of chips, with buttons that move it by a fixed distance.
 * Scroll events, from a finger or from a button, feed the offset and the end flag, and these
 * decide which buttons are drawn and where the next press leads. Without filters, nothing is
 * drawn.
 */
import { useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import { Tappable } from '@/ui/buttons/Tappable';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { hitSlop, Spacing } from '@/ui/theme/spacing';
import { useSearchSelector } from '../state/OwnSearch';
import { PopularFilterButton } from './PopularFilterButton';
import { selectShownPopularFilters } from './popularFilters';

const STEP = 300;
/**
 * Offsets up to this value count as the start. From 320, a press on the left button leads to 320 -
 * 300 = 20, which hides that button.
 */
const START_ZONE = 20;
/**
 * With 3 filters there are no scroll buttons; with 4 there are.
 */
const FEWEST_WITH_BUTTONS = 4;

/** A horizontal list of filters, which can also be scrolled with buttons. */
export function PopularFiltersRow() {
  const filters = useSearchSelector(selectShownPopularFilters);
  const strip = useRef<ScrollView>(null);
  const [offset, setOffset] = useState(0);
  // Stays false until the first scroll event, since the sizes aren't known before that.
  const [isAtEnd, setIsAtEnd] = useState(false);
  if (filters.length === 0) return null;

  // The end is reached when the visible width plus the offset covers the content. A strip 300 wide
  // with 800 of content is at its end from offset 500 on.
  function follow({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    setOffset(contentOffset.x);
    setIsAtEnd(layoutMeasurement.width + contentOffset.x >= contentSize.width);
  }
  // Counts from the last reported offset, so it depends on the scroll events that keep this value
  // current.
  const scrollBy = (distance: number) =>
    strip.current?.scrollTo({ x: offset + distance, animated: true });

  const isAtStart = offset <= START_ZONE;
  // At the start the right button is drawn even if the end flag is set. When it goes, an empty
  // view of the same size takes its place, so the strip doesn't grow on that side.
  const hasButtons = filters.length >= FEWEST_WITH_BUTTONS;
  return (
    <View style={styles.row}>
      {hasButtons && !isAtStart && (
        <ScrollButton direction="left" onPress={() => scrollBy(-STEP)} />
      )}
      <ScrollView
        contentContainerStyle={styles.chips}
        horizontal
        onScroll={follow}
        ref={strip}
        scrollEventThrottle={16}
        showsHorizontalScrollIndicator={false}
        style={styles.strip}
      >
        {filters.map((filter) => (
          <PopularFilterButton filter={filter} key={filter.id} />
        ))}
      </ScrollView>
      {hasButtons && (isAtStart || !isAtEnd) ? (
        <ScrollButton direction="right" onPress={() => scrollBy(STEP)} />
      ) : (
        <View style={styles.button} />
      )}
    </View>
  );
}

interface ScrollButtonProps {
  /**
   * Sets both the spoken label and the way the chevron points.
   */
  direction: 'left' | 'right';
  onPress: () => void;
}

const ScrollButton = ({ direction, onPress }: ScrollButtonProps) => (
  <Tappable
    accessibilityLabel={`Scroll ${direction}`}
    hitSlop={hitSlop(4, 10)}
    onPress={onPress}
    role="button"
    style={[styles.button, styles.dark]}
  >
    <Icons.Chevron color={Colors.WHITE} direction={direction} size={16} />
  </Tappable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.X1 },
  strip: { flex: 1 },
  chips: { gap: Spacing.X2 },
  button: { width: 24, height: 36, alignItems: 'center', justifyContent: 'center' },
  dark: { borderRadius: 4, backgroundColor: Colors.GRAY_700 },
});
