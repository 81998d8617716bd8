import { Pressable, StyleSheet, Text } from 'react-native';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { HeadingTextStyles } from '@/ui/theme/type';

interface ProductEventDetailsHeaderProps {
  isOpen: boolean;
  requestOpen: () => void;
  requestClose: () => void;
}

export const ProductEventDetailsHeader = ({
  isOpen,
  requestOpen,
  requestClose,
}: ProductEventDetailsHeaderProps) => (
  <Pressable
    aria-expanded={isOpen}
    onPress={isOpen ? requestClose : requestOpen}
    role="button"
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
  >
    <Text maxFontSizeMultiplier={1.5} style={styles.title}>
      Event Details
    </Text>
    <Icons.Chevron direction="down" />
  </Pressable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: Spacing.GUTTER,
  },
  pressed: { opacity: 0.6 },
  title: { ...HeadingTextStyles.title4, color: Colors.TEXT },
});
