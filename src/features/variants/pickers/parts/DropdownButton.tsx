/*
 * Looks like a select box but holds no values: it shows the text it is given and calls `openSheet`
 * when tapped. The frame gets no chosen value, since the box itself already shows it.
 */
import { StyleSheet, Text } from 'react-native';
import { Pressable } from '@/platform/Pressable';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { PickerFrame } from './PickerFrame';

interface DropdownButtonProps {
  /**
   * Serves as the heading and as the spoken label of the box. The frame capitalizes it on screen,
   * so "size" reads "Select Size:", while `placeholder` is passed on as the spoken value.
   */
  title: string;
  /** The text in the box: the chosen value, or a request to choose one. */
  placeholder: string;
  openSheet: () => void;
}

/** A box that opens a sheet with the values of a group. */
export const DropdownButton = ({ title, placeholder, openSheet }: DropdownButtonProps) => (
  <PickerFrame name={title}>
    <Pressable
      accessibilityLabel={title}
      android_ripple={{ color: Colors.BRAND_PRIMARY_DARK }}
      aria-valuetext={placeholder}
      onPress={openSheet}
      role="button"
      style={styles.box}
    >
      <Text maxFontSizeMultiplier={1.5} style={styles.text}>
        {placeholder}
      </Text>
      <Icons.Chevron color={Colors.NEUTRAL_DARK} direction="down" />
    </Pressable>
  </PickerFrame>
);

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    marginHorizontal: Spacing.GUTTER,
    paddingHorizontal: Spacing.X3,
    borderColor: Colors.NEUTRAL_DARKER,
    borderRadius: 4,
    borderWidth: 1,
  },
  text: { ...BodyTextStyles.medium, flex: 1, color: Colors.NEUTRAL_DARK },
});
