import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { springConfigEnter, springTo } from '@/ui/theme/springs';

const WIDTH = 10;

interface CheckoutSectionErrorProps {
  /** The block's title, for those who don't see the bar. */
  title: string;
}

/** A bar that slides in at the left edge of a block that lacks something. */
export function CheckoutSectionError({ title }: CheckoutSectionErrorProps) {
  const [shown] = useState(() => new Animated.Value(0));
  useEffect(() => {
    springTo(shown, springConfigEnter).start();
  }, [shown]);
  const translateX = shown.interpolate({ inputRange: [0, 1], outputRange: [0, WIDTH] });
  return (
    <Animated.View
      accessible
      aria-label={`${title.replace('*', '')} needs your attention`}
      role="img"
      style={[styles.bar, { transform: [{ translateX }] }]}
    />
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: -WIDTH,
    width: WIDTH,
    // Over the rows that are drawn after it, which have a ground of their own.
    zIndex: 1,
    backgroundColor: Colors.BRAND_PRIMARY,
  },
});
