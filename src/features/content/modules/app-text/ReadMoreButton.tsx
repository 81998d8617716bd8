import { StyleSheet, Text } from 'react-native';
import { Pressable } from '@/platform/Pressable';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { Spacing, TEXT_HIT_SLOP } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';

interface ReadMoreButtonProps {
  collapsedText?: string;
  expandedText?: string;
  isExpanded?: boolean;
  onPress: () => void;
}

export function ReadMoreButton({
  collapsedText = 'Show more',
  expandedText = 'Show less',
  isExpanded = false,
  onPress,
}: ReadMoreButtonProps) {
  const label = isExpanded ? expandedText : collapsedText;
  return (
    <Pressable
      accessibilityLabel={label}
      accessibilityRole="button"
      aria-expanded={isExpanded}
      hitSlop={TEXT_HIT_SLOP}
      onPress={onPress}
      style={styles.button}
    >
      <Text maxFontSizeMultiplier={1.5} style={styles.label}>
        {label}
      </Text>
      <Icons.Chevron
        color={Colors.BRAND_PRIMARY}
        direction={isExpanded ? 'up' : 'down'}
        size={18}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: Spacing.X1,
    marginTop: Spacing.X2,
  },
  label: { ...BodyTextStyles.small, color: Colors.BRAND_PRIMARY, textDecorationLine: 'underline' },
});
