/*
 * Puts the title of a list at the start of a line and optional controls, such as a search button,
 * at its end.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Heading } from '@/ui/text/Heading';
import { Spacing } from '@/ui/theme/spacing';
import { HeadingTextStyles } from '@/ui/theme/type';

interface ListTitleProps {
  title: string;
  /** Shown at the end of the line. */
  children?: ReactNode;
}

export const ListTitle = ({ title, children }: ListTitleProps) => (
  <View style={styles.line}>
    <Heading style={styles.title}>{title}</Heading>
    {children}
  </View>
);

/**
 * `flexShrink` lets a long title wrap, so that it doesn't push the children off the line.
 */
const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacing.X4,
    paddingHorizontal: Spacing.GUTTER,
    paddingVertical: Spacing.X4,
  },
  title: { ...HeadingTextStyles.title4, flexShrink: 1 },
});
