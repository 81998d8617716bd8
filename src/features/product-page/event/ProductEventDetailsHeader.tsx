/*
 * Draws the row that opens and closes the event details. It holds no state: the parent says
 * whether the box is open, and a press asks for the opposite. `aria-expanded` passes the same
 * state on to screen readers.
 */
import { StyleSheet, Text } from 'react-native';
import { Tappable } from '@/ui/buttons/Tappable';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { HeadingTextStyles } from '@/ui/theme/type';

interface ProductEventDetailsHeaderProps {
  isOpen: boolean;
  /**
   * Just one of the two callbacks is in use at a time: this one while the box is closed,
   * `requestClose` while it is open.
   */
  requestOpen: () => void;
  requestClose: () => void;
}

export const ProductEventDetailsHeader = ({
  isOpen,
  requestOpen,
  requestClose,
}: ProductEventDetailsHeaderProps) => (
  <Tappable
    aria-expanded={isOpen}
    onPress={isOpen ? requestClose : requestOpen}
    role="button"
    style={styles.row}
  >
    <Text maxFontSizeMultiplier={1.5} style={styles.title}>
      Event Details
    </Text>
    <Icons.Chevron direction="down" />
  </Tappable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: Spacing.GUTTER,
  },
  title: { ...HeadingTextStyles.title4, color: Colors.TEXT },
});
