/*
 * Shows a fast list with a round button over its lower right corner that returns to the top.
 * Scroll events feed one flag, and that flag decides both whether a `from below` button is visible
 * and how a press scrolls.
 */
import { useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, View } from 'react-native';
import { FastList, type FastListHandle, type FastListProps } from '@/platform/scrolling/FastList';
import { IconButton } from '@/ui/buttons/IconButton';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { LayoutStyles, Spacing } from '@/ui/theme/spacing';

interface LongListProps<Item>
  extends Omit<FastListProps<Item>, 'onScroll' | 'ref' | 'scrollEventThrottle'> {
  /** When to show the button that scrolls to the top. */
  topButton?: 'always' | 'from below';
}

/**
 * The button to the top jumps to this offset and animates only the rest, because a fast scroll
 * through a long list would show rows that aren't drawn yet.
 */
const JUMP_OFFSET = 300;

export function LongList<Item>({ topButton, ...rows }: LongListProps<Item>) {
  const list = useRef<FastListHandle>(null);
  const [isScrolledDown, setIsScrolledDown] = useState(false);

  function trackPosition({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { contentOffset, layoutMeasurement } = nativeEvent;
    // Offsets between the two limits leave the flag as it is, so that the button doesn't flicker
    // near one of them. In a viewport 800 high it turns on at 400 and off only at 0 or less.
    if (contentOffset.y <= 0) setIsScrolledDown(false);
    else if (contentOffset.y >= layoutMeasurement.height / 2) setIsScrolledDown(true);
  }

  function scrollToTop() {
    // The jump is left out while the flag is unset: at offset 120 it would first move the list
    // down to 300.
    if (isScrolledDown) list.current?.scrollToOffset({ offset: JUMP_OFFSET, animated: false });
    list.current?.scrollToOffset({ offset: 0, animated: true });
    // Hides a `from below` button without waiting for the scroll event at offset 0.
    setIsScrolledDown(false);
  }
  return (
    <View style={LayoutStyles.fill}>
      <FastList {...rows} onScroll={trackPosition} ref={list} scrollEventThrottle={100} />
      {(topButton === 'always' || (topButton && isScrolledDown)) && (
        <IconButton label="scroll to top" onPress={scrollToTop} style={styles.toTop}>
          <Icons.Chevrons color={Colors.WHITE} />
        </IconButton>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  toTop: {
    position: 'absolute',
    right: Spacing.GUTTER,
    bottom: Spacing.X6,
    alignItems: 'center',
    justifyContent: 'center',
    width: 48,
    height: 48,
    borderRadius: 24,
    backgroundColor: Colors.BRAND_PRIMARY,
    boxShadow: `0 2px 6px ${Colors.TRANSPARENT_DARK_30}`,
  },
});
