/*
 * Draws a row of dots in which size and opacity depend on the distance to the active slide, as
 * `getDotStyle` decides. Where `isStrip` says so, the row sits in a narrow window and slides along
 * behind it. Each change glides to its new value.
 */
import { memo, useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { type DotStyle, getDotStyle, isStrip, stripOffset } from './paginationDots';

interface CarouselPaginationDotsProps {
  /** Counted from 0. */
  activeSlide: number;
  numberOfDots: number;
  /**
   * A new color shows from the next change of `activeSlide` on.
   */
  dotColor?: string;
}

/** Shows which slide of a carousel is in front. */
export const CarouselPaginationDots = (props: CarouselPaginationDotsProps) =>
  props.numberOfDots > 1 && <Dots {...props} />;

const Dots = memo(
  ({ activeSlide, numberOfDots, dotColor = Colors.BRAND_PRIMARY }: CarouselPaginationDotsProps) => {
    // Keeps the page within the dots: of 5 dots, slide 7 marks the last one, 4, and slide −1 marks
    // 0.
    const curPage = Math.min(Math.max(activeSlide, 0), numberOfDots - 1);
    // Called before the early return for a plain row, since hooks must run in the same order on
    // every render.
    const translateX = useGlide(-stripOffset(curPage));
    const dots = Array.from({ length: numberOfDots }, (_, idx) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: dots are identified by position
      <Dot color={dotColor} key={idx} {...getDotStyle({ idx, curPage, maxPage: numberOfDots })} />
    ));
    if (!isStrip(numberOfDots)) return <View style={styles.dots}>{dots}</View>;
    return (
      <View style={styles.window}>
        <Animated.View style={[styles.strip, { transform: [{ translateX }] }]}>
          {dots}
        </Animated.View>
      </View>
    );
  },
  // Draw again only when the active slide changes. A new number of dots waits until then.
  (drawn, next) => drawn.activeSlide === next.activeSlide,
);

function Dot({ color, diameter, opacity }: DotStyle & { color: string }) {
  const size = useGlide(diameter);
  return (
    <Animated.View
      style={[
        styles.dot,
        { width: size, height: size, opacity: useGlide(opacity), backgroundColor: color },
      ]}
    />
  );
}

/** Animates towards `target` whenever it changes. */
function useGlide(target: number): Animated.Value {
  // Created once and starting at the target, so nothing moves when the dots first appear.
  const [value] = useState(() => new Animated.Value(target));
  useEffect(() => {
    // A new target during a glide continues from the size reached so far. The native driver can't
    // animate `width` and `height`, so it must stay off here.
    Animated.timing(value, {
      toValue: target,
      duration: 300,
      isInteraction: false,
      useNativeDriver: false,
    }).start();
  }, [target, value]);
  return value;
}

const dots = { flexDirection: 'row', alignItems: 'center' } as const;

const styles = StyleSheet.create({
  dots: { ...dots, alignSelf: 'center' },
  window: { alignSelf: 'center', width: 84, overflow: 'hidden' },
  strip: { ...dots, paddingHorizontal: 18 },
  dot: { margin: 3, borderRadius: 4 },
});
