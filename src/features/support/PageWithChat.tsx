import { createContext, type ReactNode, use, useMemo, useState } from 'react';
import { type ScrollViewProps, View } from 'react-native';
import { useFeatureFlag } from '@/core/remote-config/flags';
import { usesKeyboard } from '@/platform/interaction/keyboardUse';
import { type FloatingButton, FloatingButtonContext } from '@/platform/scrolling/floatingButton';
import { DEFAULT_BUTTON_HEIGHT } from '@/ui/buttons/GlobalButton';
import { LayoutStyles, Spacing } from '@/ui/theme/spacing';

/** In points. A finger that rests on the page always moves a little. */
const MIN_MOVE = 4;
/** The space above and below the button. */
const MARGIN = Spacing.X3;

/**
 * Returns a scroll handler. It hides the button when the shopper scrolls down, and shows it when
 * they scroll up or reach the end.
 */
function followScroll(setIsAway: (isAway: boolean) => void): ScrollViewProps['onScroll'] & object {
  let last = { above: 0, below: Number.POSITIVE_INFINITY };
  return ({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) => {
    const above = contentOffset.y;
    const below = contentSize.height - layoutMeasurement.height - above;
    const isAtEnd = below <= MARGIN;
    if (isAtEnd) setIsAway(false);
    if (Math.abs(above - last.above) < MIN_MOVE) return;
    // When content above the visible area appears or disappears, the page scrolls by itself. Then
    // the distance to its end doesn't change.
    if (above < last.above && Math.abs(below - last.below) > 1) setIsAway(false);
    if (above > last.above && below < last.below && !isAtEnd) setIsAway(true);
    last = { above, below };
  };
}

function createButton(setIsAway: (isAway: boolean) => void): FloatingButton {
  let hasFocus = false;
  const comeBack = () => setIsAway(false);
  return {
    room: DEFAULT_BUTTON_HEIGHT + 2 * MARGIN,
    onScroll: followScroll((isAway) => setIsAway(isAway && !(hasFocus && usesKeyboard()))),
    comeBack,
    onFocus() {
      hasFocus = true;
      comeBack();
    },
    onBlur() {
      hasFocus = false;
    },
  };
}

const IsAway = createContext(false);

/** Whether the chat button is hidden. */
export const useIsChatAway = () => use(IsAway);

/**
 * The part of a screen that the chat button floats over. The button is hidden while the shopper
 * scrolls down. It returns when they scroll up or reach the end, where it covers nothing. It
 * doesn't return when the page stops, because it could cover what the shopper is about to press. It
 * stays while it has the focus of a keyboard.
 */
export function PageWithChat({ children }: { children: ReactNode }) {
  const hasButton = useFeatureFlag('liveChatFloatingButtonEnabled');
  const [isAway, setIsAway] = useState(false);
  const button = useMemo(() => createButton(setIsAway), []);
  return (
    <FloatingButtonContext value={hasButton ? button : null}>
      <IsAway value={isAway}>
        <View style={LayoutStyles.fill}>{children}</View>
      </IsAway>
    </FloatingButtonContext>
  );
}
