import { Children, type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { hiddenPanel, panelWindow } from '@/platform/hiddenPanel';
import { LayoutStyles } from '@/ui/theme/spacing';

interface CarouselViewProps {
  /** Counted from 1, see `useCarouselView`. */
  screenNumber: number;
  /** A `CarouselView.Item` for each page. */
  children: ReactNode;
}

const DOUBLE_TAP = 400;

/** Whether a page has been in sight for long enough that no tap meant for the one before reaches it. */
function useIsSettled(screenNumber: number): boolean {
  const [settled, setSettled] = useState(screenNumber);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(screenNumber), DOUBLE_TAP);
    return () => clearTimeout(timer);
  }, [screenNumber]);
  return settled === screenNumber;
}

/** Pages as wide as the window, side by side. All of them keep their state. */
export function CarouselView({ screenNumber, children }: CarouselViewProps) {
  const { width } = useWindowDimensions();
  const pointerEvents = useIsSettled(screenNumber) ? 'auto' : 'none';
  return (
    <View style={[LayoutStyles.fill, panelWindow]}>
      <View style={[styles.pages, { left: -(screenNumber - 1) * width, pointerEvents }]}>
        {Children.toArray(children).map((page, position) => {
          const isAway = position + 1 !== screenNumber;
          return (
            // biome-ignore lint/suspicious/noArrayIndexKey: a page is its place in the row
            <View aria-hidden={isAway} key={position} style={[{ width }, isAway && hiddenPanel]}>
              {page}
            </View>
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
  pages: { flex: 1, flexDirection: 'row' },
});
