import { NavigationContext } from '@react-navigation/native';
import { use, useEffectEvent, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import {
  type FocusEvent,
  ScrollView,
  type ScrollViewProps,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { usesKeyboard } from '../interaction/keyboardUse';
import type { SnapRowProps } from './SnapRow';
import { whileShown } from './SteadyScroll';

export type { SnapRowHandle, SnapRowProps } from './SnapRow';

/** Browsers stop a row only at elements, so there is an invisible one at each position. */
export function SnapRow({
  interval,
  snapToAlignment = 'start',
  onPlace,
  scrollEnabled,
  isPaged = false,
  label,
  contentContainerStyle,
  children,
  ref,
}: SnapRowProps) {
  const list = useRef<ScrollView>(null);
  const [width, setWidth] = useState(0);

  const offset = useRef(0);
  const show = () => list.current?.scrollTo({ x: offset.current, animated: false });
  function goTo(place: number) {
    offset.current = place * interval;
    show();
  }
  useImperativeHandle(ref, () => ({ goTo }));

  // If a page that is already open is opened again, it moves in front of the others. Browsers then
  // scroll its rows back to the start without an event.
  const navigation = use(NavigationContext);
  const handleFocus = useEffectEvent(show);
  useLayoutEffect(() => navigation?.addListener('focus', handleFocus), [navigation]);

  /** Browsers scroll to a focused item too, but then return to the nearest resting place. */
  function showFocused({ target }: FocusEvent) {
    const row = list.current?.getNativeScrollRef() as unknown as HTMLElement;
    const item = target as unknown as HTMLElement;
    if (item === row || !usesKeyboard()) return;
    const box = item.getBoundingClientRect();
    const left = box.left - row.getBoundingClientRect().left + row.scrollLeft;
    // Browsers round sizes, so a point more or less doesn't count.
    const first = Math.ceil((left + box.width - row.clientWidth - 1) / interval);
    const last = Math.floor((left + 1) / interval);
    const present = row.scrollLeft / interval;
    const place = Math.min(Math.max(present, first), last);
    if (place !== present) goTo(place);
  }

  const handleScroll: ScrollViewProps['onScroll'] = ({ nativeEvent }) => {
    offset.current = nativeEvent.contentOffset.x;
    onPlace?.(Math.round(offset.current / interval));
  };

  const middle = snapToAlignment === 'center' ? interval / 2 : 0;
  return (
    <ScrollView
      {...(label && { 'aria-label': label, role: 'group', tabIndex: 0 })}
      contentContainerStyle={contentContainerStyle}
      horizontal
      onContentSizeChange={setWidth}
      onFocus={showFocused}
      onScroll={(event) => whileShown(handleScroll)(event)}
      ref={list}
      scrollEnabled={scrollEnabled}
      scrollEventThrottle={16}
      showsHorizontalScrollIndicator={false}
      style={styles.snapping}
    >
      {children}
      {Array.from({ length: Math.ceil((width - middle) / interval) }, (_, place) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: an element is identified by its position
          key={place}
          style={[
            styles.restingPlace,
            { left: place * interval + middle, scrollSnapAlign: snapToAlignment } as ViewStyle,
            isPaged && styles.stop,
          ]}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  snapping: { scrollSnapType: 'x mandatory' } as ViewStyle,
  stop: { scrollSnapStop: 'always' } as ViewStyle,
  restingPlace: { position: 'absolute', width: 1, height: 1, pointerEvents: 'none' },
});
