/*
 * Lays out a picture with a column of texts beside it, centred vertically.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Spacing } from '@/ui/theme/spacing';

interface WithPictureProps {
  picture: ReactNode;
  children: ReactNode;
}

/** Text beside the picture of a card. */
export const WithPicture = ({ picture, children }: WithPictureProps) => (
  <View style={styles.row}>
    {picture}
    <View style={styles.texts}>{children}</View>
  </View>
);

/**
 * flex: 1 limits the texts to the width that the picture leaves, so long lines wrap.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.X3 },
  texts: { flex: 1, gap: Spacing.X1 },
});
