import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

interface CarouselViewProps {
  /** Counted from 1, see `useCarouselView`. */
  screenNumber: number;
  /** A `CarouselView.Item` for each page. */
  children: ReactNode;
}

/** Pages as wide as the window, side by side. All of them keep their state. */
export function CarouselView({ screenNumber, children }: CarouselViewProps) {
  const { width } = useWindowDimensions();
  return <View style={[styles.pages, { left: -(screenNumber - 1) * width }]}>{children}</View>;
}

function Item({ children }: { children: ReactNode }) {
  const { width } = useWindowDimensions();
  return <View style={{ width }}>{children}</View>;
}

CarouselView.Item = Item;

const styles = StyleSheet.create({
  pages: { flex: 1, flexDirection: 'row' },
});
