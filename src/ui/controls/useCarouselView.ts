/*
 * Holds a page number in state, and can animate the layout on iOS when the number changes.
 */
import { useState } from 'react';
import { LayoutAnimation } from 'react-native';
import { isIOS } from '@/platform/os';

/** The current page of a `CarouselView`, counted from 1, and the functions that change it. */
export function useCarouselView(pages = 1, isAnimated = true) {
  const [screenNumber, setScreenNumber] = useState(1);

  function updateNumber(page: number) {
    // Has to come before the state change, because it applies to the next layout.
    if (isAnimated && isIOS()) {
      LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    }
    setScreenNumber(page);
  }
  // On page 3 of 3, `turn(1)` gives min(4, 3) = 3. Direct calls of `updateNumber` aren't limited.
  const turn = (by: number) => updateNumber(Math.max(Math.min(screenNumber + by, pages), 1));

  return {
    screenNumber,
    prevDisabled: screenNumber === 1,
    nextDisabled: screenNumber === pages,
    handleOnPressNext: () => turn(1),
    handleOnPressPrevious: () => turn(-1),
    updateNumber,
  };
}
