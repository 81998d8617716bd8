import { createContext, type ReactNode, use, useMemo, useState } from 'react';
import { type ScrollViewProps, View } from 'react-native';
import { useFeatureFlag } from '@/core/remote-config/flags';
import { FloatingButtonContext } from '@/platform/floatingButton';
import { DEFAULT_BUTTON_HEIGHT } from '@/ui/buttons/GlobalButton';
import { LayoutStyles, Spacing } from '@/ui/theme/spacing';

/** In points. A finger that rests on the page isn't quite still. */
const LEAST_MOVE = 4;
/** Between the button and what is above and below it. */
const MARGIN = Spacing.X3;

/** Tells whether the shopper scrolls down a page that goes on below. */
function followScroll(setIsAway: (isAway: boolean) => void): ScrollViewProps['onScroll'] & object {
  let last = { above: 0, below: Number.POSITIVE_INFINITY };
  return ({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) => {
    const above = contentOffset.y;
    const below = contentSize.height - layoutMeasurement.height - above;
    const isAtEnd = below <= MARGIN;
    if (isAtEnd) setIsAway(false);
    if (Math.abs(above - last.above) < LEAST_MOVE) return;
    // When content comes above what is seen, the page scrolls by itself: there is as much below as before.
    if (above < last.above && below > last.below) setIsAway(false);
    if (above > last.above && below < last.below && !isAtEnd) setIsAway(true);
    last = { above, below };
  };
}

const IsAway = createContext(false);

/** Whether the chat button is out of the way. */
export const useIsChatAway = () => use(IsAway);

/**
 * The part of a screen that the chat button floats over. The button goes away while the shopper
 * scrolls down, and comes back when they scroll up or reach the end, where it has room of its own. It
 * doesn't come back when the page rests: it could cover what the shopper is about to press.
 */
export function PageWithChat({ children }: { children: ReactNode }) {
  const hasButton = useFeatureFlag('liveChatFloatingButtonEnabled');
  const [isAway, setIsAway] = useState(false);
  const button = useMemo(
    () => ({
      room: DEFAULT_BUTTON_HEIGHT + 2 * MARGIN,
      onScroll: followScroll(setIsAway),
      comeBack: () => setIsAway(false),
    }),
    [],
  );
  return (
    <FloatingButtonContext value={hasButton ? button : null}>
      <IsAway value={isAway}>
        <View style={LayoutStyles.fill}>{children}</View>
      </IsAway>
    </FloatingButtonContext>
  );
}
