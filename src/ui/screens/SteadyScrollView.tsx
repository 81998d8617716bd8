import type { RefObject } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';
import { useFloatingButton } from '@/platform/scrolling/floatingButton';
import { SteadyScroll } from '@/platform/scrolling/SteadyScroll';

export interface SteadyScrollViewProps extends ScrollViewProps {
  ref?: RefObject<ScrollView | null>;
}

/** When its content changes, what the shopper touched or focused last stays in place. */
export const SteadyScrollView = (props: SteadyScrollViewProps) => (
  <SteadyScroll {...props} {...useFloatingButton(props)} />
);
