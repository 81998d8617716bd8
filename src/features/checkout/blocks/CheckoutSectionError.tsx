import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { springConfigEnter, springTo } from '@/ui/theme/springs';

const WIDTH = 10;

interface CheckoutSectionErrorProps {
  /** The block's title, for screen readers. */
  title: string;
}

/** A bar at the left edge of a block that is incomplete. It slides in. */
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
    // Above the rows that are drawn later, which have backgrounds of their own.
    zIndex: 1,
    backgroundColor: Colors.BRAND_PRIMARY,
  },
});
