/*
 * Draws an outlined button with a title and a chevron, and leaves the action to its caller.
 */
import { StyleSheet, Text } from 'react-native';
import { Tappable } from '@/ui/buttons/Tappable';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';

interface HeaderButtonProps {
  title: string;
  /**
   * Needed only where the title says too little by itself. The sort button sets it, while the
   * filter button leaves it out, so its visible title with the count remains the name.
   */
  accessibilityLabel?: string;
  onPress: () => void;
}

/** Opens the filters or the sort options. */
export const HeaderButton = ({ title, accessibilityLabel, onPress }: HeaderButtonProps) => (
  <Tappable
    accessibilityLabel={accessibilityLabel}
    onPress={onPress}
    role="button"
    style={styles.button}
  >
    <Text maxFontSizeMultiplier={1.5} style={styles.title}>
      {title}
    </Text>
    <Icons.Chevron size={16} />
  </Tappable>
);

/**
 * Through flex: 1, buttons that stand together in a row share its width equally.
 */
const styles = StyleSheet.create({
  button: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
    paddingHorizontal: Spacing.X3,
    borderColor: Colors.GRAY_300,
    borderRadius: 4,
    borderWidth: 1,
  },
  title: { ...BodyTextStyles.small, color: Colors.TEXT, fontWeight: '500' },
});
