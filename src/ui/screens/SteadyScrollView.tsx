import type { RefObject } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';
import { useFloatingButton } from '@/platform/floatingButton';
import { SteadyScroll } from '@/platform/SteadyScroll';

export interface SteadyScrollViewProps extends ScrollViewProps {
  ref?: RefObject<ScrollView | null>;
}

/** A page where answers don't move what was touched or focused last. */
export const SteadyScrollView = (props: SteadyScrollViewProps) => (
  <SteadyScroll {...props} {...useFloatingButton(props)} />
);
