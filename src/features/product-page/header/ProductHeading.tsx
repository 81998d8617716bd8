/*
 * Draws a product's name as a level 1 heading, with room above it for content such as a link.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Heading } from '@/ui/text/Heading';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';

interface ProductHeadingProps {
  name: string;
  /** Shown above the name. By default, an empty line reserves the space. */
  children?: ReactNode;
}

/**
 * `??` falls back to the empty line only for null and undefined. A caller that passes false gets
 * no line at all, and the name moves up.
 */
export const ProductHeading = ({ name, children }: ProductHeadingProps) => (
  <View style={styles.heading}>
    {children ?? <Text style={BodyTextStyles.medium}> </Text>}
    <Heading level={1} maxFontSizeMultiplier={1.75} style={styles.name}>
      {name}
    </Heading>
  </View>
);

const styles = StyleSheet.create({
  heading: { gap: Spacing.X1, padding: Spacing.GUTTER },
  name: {
    fontFamily: FONT_FAMILY.ROBOTO.REGULAR,
    fontSize: 18,
    lineHeight: 22,
    color: Colors.TEXT,
  },
});
