import { createContext, use, useEffect } from 'react';
import type { ScrollViewProps } from 'react-native';

/** A button that floats over the corner of a page. */
export interface FloatingButton {
  /** The space that the page leaves for the button at its end. */
  room: number;
  onScroll: NonNullable<ScrollViewProps['onScroll']>;
  /** Shows the button again. */
  comeBack: () => void;
  onFocus: () => void;
  onBlur: () => void;
}

export const FloatingButtonContext = createContext<FloatingButton | null>(null);

type Scroller = Pick<ScrollViewProps, 'contentContainerStyle' | 'horizontal' | 'onScroll'>;

/**
 * Props for the view or list that scrolls a page. They leave space for the floating button at the
 * end of the page, and tell the button when the shopper scrolls.
 */
export function useFloatingButton({
  contentContainerStyle,
  horizontal,
  onScroll,
}: Scroller): Scroller {
  const context = use(FloatingButtonContext);
  const button = horizontal ? null : context;
  // Show the button again afterwards, because the next content may be too short to scroll.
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
