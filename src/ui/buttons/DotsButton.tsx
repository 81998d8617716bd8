import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Icons } from '@/ui/icons/Icons';
import { IconButton } from './IconButton';

interface DotsButtonProps {
  label: string;
  /** Tells this button from others with the same label. */
  'aria-valuetext'?: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Three vertical dots that open further actions. */
export const DotsButton = ({ style, ...button }: DotsButtonProps) => (
  <IconButton {...button} style={[styles.upright, style]}>
    <Icons.Dots size={24} />
  </IconButton>
);

const styles = StyleSheet.create({ upright: { transform: [{ rotate: '90deg' }] } });
