import { Pressable, StyleSheet, Text } from 'react-native';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';

interface HeaderButtonProps {
  title: string;
  accessibilityLabel?: string;
  onPress: () => void;
}

/** Opens one of the list's panels. */
export const HeaderButton = ({ title, accessibilityLabel, onPress }: HeaderButtonProps) => (
  <Pressable
    accessibilityLabel={accessibilityLabel}
    onPress={onPress}
    role="button"
    style={({ pressed }) => [styles.button, pressed && styles.pressed]}
  >
    <Text maxFontSizeMultiplier={1.5} style={styles.title}>
      {title}
    </Text>
    <Icons.Chevron size={16} />
  </Pressable>
);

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
  pressed: { opacity: 0.6 },
  title: { ...BodyTextStyles.small, color: Colors.TEXT, fontWeight: '500' },
});
