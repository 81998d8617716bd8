import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';

interface PickerFrameProps {
  /** The name of the group, such as "Size". */
  name: string;
  /** The name of the chosen value. */
  chosen?: string;
  /** Follows the heading directly, so that the chat button at the right doesn't cover it. */
  control?: ReactNode;
  children?: ReactNode;
}

/** A group of values with a heading like "Select Size: 9". */
export const PickerFrame = ({ name, chosen = '', control, children }: PickerFrameProps) => (
  <View style={styles.picker}>
    <View style={styles.heading}>
      <Text maxFontSizeMultiplier={1.5} style={styles.text}>
        {`Select ${name}: ${chosen}`}
      </Text>
      {control}
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  picker: { gap: Spacing.X2 },
  heading: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: Spacing.X4,
    marginHorizontal: Spacing.GUTTER,
  },
  text: { ...BodyTextStyles.medium, color: Colors.TEXT, textTransform: 'capitalize' },
});
