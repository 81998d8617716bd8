import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { ICON_HIT_SLOP } from '@/ui/theme/spacing';
import { type TooltipPosition, TooltipTextBox } from './TooltipTextBox';

interface TooltipProps {
  text?: string;
  /** "info" or "alert"; any other mark is a question mark. */
  icon?: string;
  color?: string;
  size?: number;
  backgroundColor?: string;
  position?: TooltipPosition;
  hideClose?: boolean;
}

function markOf(icon?: string) {
  if (icon === 'info') return Icons.Info;
  if (icon === 'alert') return Icons.AlertTriangle;
  return Icons.HelpCircle;
}

/** A small mark that opens and closes an explanation. */
export function Tooltip({
  text,
  icon,
  color = Colors.NEUTRAL_DARK,
  size = 20,
  backgroundColor = Colors.GRAY_700,
  position = 'top',
  hideClose = false,
}: TooltipProps) {
  const [isOpen, setIsOpen] = useState(false);
  const flip = () => setIsOpen((open) => !open);
  const Mark = markOf(icon);

  return (
    <View style={styles.aboveNeighbours}>
      {isOpen && (
        <TooltipTextBox
          backgroundColor={backgroundColor}
          hideClose={hideClose}
          onPress={flip}
          position={position}
          text={text}
        />
      )}
      <TouchableOpacity
        accessibilityLabel="More information"
        accessibilityRole="button"
        accessibilityState={{ expanded: isOpen }}
        hitSlop={ICON_HIT_SLOP}
        onPress={flip}
        style={styles.mark}
      >
        <Mark color={color} size={size} />
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  aboveNeighbours: { zIndex: 999 },
  mark: { marginHorizontal: 4 },
});
