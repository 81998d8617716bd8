import { Children, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { hiddenPanel } from '@/platform/hiddenPanel';
import { Step } from '@/ui/screens/Step';

interface CarouselViewProps {
  /** Counted from 1, see `useCarouselView`. */
  screenNumber: number;
  /** One child for each page. */
  children: ReactNode;
}

/** Pages as wide as the window, side by side. All stay mounted, and so keep their state. */
export function CarouselView({ screenNumber, children }: CarouselViewProps) {
  const { width } = useWindowDimensions();
  return (
    <View style={styles.window}>
      <View style={[styles.pages, { left: -(screenNumber - 1) * width }]}>
        {Children.toArray(children).map((page, position) => {
          const isAway = position + 1 !== screenNumber;
          return (
            <Step
              aria-hidden={isAway}
              // biome-ignore lint/suspicious/noArrayIndexKey: pages are identified by position
              key={position}
              step={isAway ? undefined : position}
              style={[{ width }, isAway && hiddenPanel]}
            >
              {page}
            </Step>
          );
        })}
      </View>
    </View>
  );
}

CarouselView.Item = function Item({ children }: { children: ReactNode }) {
  return children;
};

const styles = StyleSheet.create({
  window: { flex: 1, overflow: 'hidden' },
  pages: { flex: 1, flexDirection: 'row' },
});
