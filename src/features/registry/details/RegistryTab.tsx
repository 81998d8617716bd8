/*
 * Draws one tab as a controlled element: the parent holds the selection and passes isActive back
 * in. The tab role and aria-selected tell assistive technology its state, and they belong inside a
 * parent with the tablist role.
 */
import { StyleSheet, Text } from 'react-native';
import { Tappable } from '@/ui/buttons/Tappable';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { HeadingTextStyles } from '@/ui/theme/type';

interface RegistryTabProps {
  title: string;
  isActive: boolean;
  onPress: () => void;
}

export const RegistryTab = ({ title, isActive, onPress }: RegistryTabProps) => (
  <Tappable
    aria-selected={isActive}
    onPress={onPress}
    role="tab"
    style={[styles.tab, isActive && styles.active]}
  >
    <Text
      maxFontSizeMultiplier={1.5}
      numberOfLines={1}
      style={[styles.title, isActive && styles.activeTitle]}
    >
      {title}
    </Text>
  </Tappable>
);

/**
 * An inactive tab keeps a border of the same width in white, the colour of the bar behind it.
 * Activating a tab changes just colours, so the title doesn't move.
 */
const styles = StyleSheet.create({
  tab: {
    flex: 1,
    paddingBottom: Spacing.X3,
    borderBottomWidth: 1,
    borderBottomColor: Colors.WHITE,
  },
  active: { borderBottomColor: Colors.BLACK },
  title: { ...HeadingTextStyles.title4, color: Colors.GRAY_500, textAlign: 'center' },
  activeTitle: { color: Colors.BLACK },
});
