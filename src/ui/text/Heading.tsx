import type { Ref } from 'react';
import { Text, type TextProps } from 'react-native';

interface HeadingProps extends TextProps {
  /** 1 for the title of a page, 2 for a section or a sheet, 3 for a part of a section. */
  level?: 1 | 2 | 3;
  ref?: Ref<Text>;
}

/**
 * Screen readers jump from heading to heading. Only browsers tell the levels apart. The lines of a
 * heading get about the same length, so that no single word is left for the last one.
 */
export const Heading = ({ level = 2, ...props }: HeadingProps) => (
  <Text
    aria-level={level}
    maxFontSizeMultiplier={1.5}
    role="heading"
    textBreakStrategy="balanced"
    {...props}
  />
);
