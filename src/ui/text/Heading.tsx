import { NavigationRouteContext } from '@react-navigation/native';
import { use, useMemo } from 'react';
import { Text, type TextProps } from 'react-native';
import { titleRef } from '@/platform/interaction/pageFocus';
import { StepId } from '@/ui/screens/Step';

interface HeadingProps extends TextProps {
  /** 1 for the title of a page, 2 for a section or a sheet, 3 for a part of a section. */
  level?: 1 | 2 | 3;
}

/**
 * Screen readers jump from heading to heading. Only browsers tell the levels apart. The lines of a
 * heading get about the same length, so that no single word is left for the last one.
 */
export function Heading({ level = 2, ...props }: HeadingProps) {
  const page = use(NavigationRouteContext)?.key;
  const step = use(StepId);
  const titled = level === 1 ? page : step;
  const ref = useMemo(() => (titled ? titleRef(titled) : undefined), [titled]);
  return (
    <Text
      aria-level={level}
      maxFontSizeMultiplier={1.5}
      ref={ref}
      role="heading"
      textBreakStrategy="balanced"
      {...props}
    />
  );
}
