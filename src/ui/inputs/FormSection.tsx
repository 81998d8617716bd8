/*
 * Wraps fields in a padded white block, with a header above them if there is a `title`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SectionHeader } from '@/ui/headers/SectionHeader';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { InputSection } from './InputSection';

/** A group of related fields on a white background. */
export const FormSection = ({ title, children }: { title?: string; children: ReactNode }) => (
  <View style={styles.section}>
    <InputSection>
      {title && (
        <View style={styles.title}>
          <SectionHeader title={title} />
        </View>
      )}
      {children}
    </InputSection>
  </View>
);

/**
 * The bottom margin lies outside the white background, so the page's own color shows between two
 * sections. No padding is set at the bottom, which leaves that space to the content.
 */
const styles = StyleSheet.create({
  section: {
    marginBottom: Spacing.X2,
    paddingHorizontal: Spacing.GUTTER_TEXT,
    paddingTop: Spacing.X6,
    backgroundColor: Colors.WHITE,
  },
  title: { marginBottom: Spacing.X4 },
});
