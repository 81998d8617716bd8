/*
 * Frames part of a registry form with a heading, an optional info tooltip and the content below.
 * The tooltip also gets the title as its topic, which ties the icon to the section it explains.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Tooltip } from '@/ui/controls/Tooltip';
import { Heading } from '@/ui/text/Heading';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { HeadingTextStyles } from '@/ui/theme/type';

interface RegistryFormSectionProps {
  title: string;
  /**
   * Without a text, no tooltip is rendered and the title stands alone in its row.
   */
  tooltipText?: string;
  children: ReactNode;
}

/** A section of a registry form. */
export const RegistryFormSection = ({ title, tooltipText, children }: RegistryFormSectionProps) => (
  <View style={styles.section}>
    <View style={styles.row}>
      <Heading style={styles.title}>{title}</Heading>
      {tooltipText && (
        <Tooltip
          color={Colors.GRAY_700}
          icon="info"
          position="bottom"
          size={18}
          text={tooltipText}
          topic={title}
        />
      )}
    </View>
    {children}
  </View>
);

/**
 * `flexShrink` on the title lets a long one wrap within the row, which leaves room for the tooltip
 * icon.
 */
const styles = StyleSheet.create({
  section: { marginBottom: Spacing.X6 },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.X1 },
  title: { ...HeadingTextStyles.title6, flexShrink: 1, color: Colors.GRAY_700, lineHeight: 18 },
});
