/*
 * Draws a thin horizontal line across its container.
 */
import { View } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';

interface HrProps {
  inset?: boolean;
  /**
   * The default applies only if this is left out, so 0 removes the space above and below.
   */
  marginVertical?: number;
}

export function Hr({ inset = false, marginVertical = 20 }: HrProps) {
  return (
    <View
      style={{
        borderBottomColor: Colors.NEUTRAL,
        borderBottomWidth: 1,
        marginHorizontal: inset ? Spacing.GUTTER : 0,
        marginVertical,
      }}
    />
  );
}
