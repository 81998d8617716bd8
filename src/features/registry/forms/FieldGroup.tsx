/*
 * Puts a label above whatever fields it is given. It knows nothing about the form, so the children
 * must bring their own connection to it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';

/** Fields with a common label. */
export const FieldGroup = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.group}>
    <Text maxFontSizeMultiplier={1.5} style={styles.label}>
      {label}
    </Text>
    {children}
  </View>
);

/**
 * The bottom margin separates groups that follow each other.
 */
const styles = StyleSheet.create({
  group: { marginBottom: Spacing.X4 },
  label: { ...BodyTextStyles.medium, marginBottom: Spacing.X2, color: Colors.BLACK },
});
