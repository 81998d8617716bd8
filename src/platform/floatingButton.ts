import { createContext, use, useEffect } from 'react';
import type { ScrollViewProps } from 'react-native';

/** A button that floats over the corner of a page. */
interface FloatingButton {
  /** The room that the page leaves for it at its end. */
  room: number;
  onScroll: NonNullable<ScrollViewProps['onScroll']>;
  /** Shows it again. */
  comeBack: () => void;
}

export const FloatingButtonContext = createContext<FloatingButton | null>(null);

type Scroller = Pick<ScrollViewProps, 'contentContainerStyle' | 'horizontal' | 'onScroll'>;

/**
 * Props for the view or list that scrolls a page: it ends with room for the button that floats over
 * it, and tells the button how the shopper scrolls.
 */
export function useFloatingButton({
  contentContainerStyle,
  horizontal,
  onScroll,
}: Scroller): Scroller {
  const context = use(FloatingButtonContext);
  const button = horizontal ? null : context;
  // The next content of the page may be too short to be scrolled.
  useEffect(() => button?.comeBack, [button]);
  if (!button) return { contentContainerStyle, onScroll };
  return {
    contentContainerStyle: [contentContainerStyle, { paddingBottom: button.room }],
    onScroll: (event) => {
      button.onScroll(event);
      onScroll?.(event);
    },
  };
}
