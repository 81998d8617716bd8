import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { HideableProps } from './Hideable';

/** Unlike `display: none`, this keeps the size of the children, and how far they were scrolled. */
export const Hideable = ({ isHidden, children }: HideableProps) => (
  <View aria-hidden={isHidden} style={isHidden ? styles.hidden : styles.shown}>
    {children}
  </View>
);

const styles = StyleSheet.create({
  shown: { flex: 1 },
  // Parts of a hidden view can still be visible, such as the pages of a stack. So it is transparent too.
  hidden: { ...StyleSheet.absoluteFill, visibility: 'hidden', opacity: 0 } as ViewStyle,
});
