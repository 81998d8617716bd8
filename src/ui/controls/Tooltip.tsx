import { useRef, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { Pressable } from '@/platform/Pressable';
import { Tappable } from '@/ui/buttons/Tappable';
import { Icons } from '@/ui/icons/Icons';
import { FrontWindow } from '@/ui/sheets/FrontWindow';
import { Colors } from '@/ui/theme/colors';
import { ICON_HIT_SLOP } from '@/ui/theme/spacing';
import { type TooltipPosition, TooltipTextBox } from './TooltipTextBox';

interface TooltipProps {
  text?: string;
  /** "info" or "alert"; anything else shows a question mark. */
  icon?: string;
  color?: string;
  size?: number;
  backgroundColor?: string;
  position?: TooltipPosition;
  hideClose?: boolean;
  /** What it explains, for screen readers. Needed if the page has several. */
  topic?: string;
}

function markOf(icon?: string) {
  if (icon === 'info') return Icons.Info;
  if (icon === 'alert') return Icons.AlertTriangle;
  return Icons.HelpCircle;
}

/** An icon that opens an explanation over the page. */
export function Tooltip({
  text,
  icon,
  color = Colors.NEUTRAL_DARK,
  size = 20,
  backgroundColor = Colors.GRAY_700,
  position = 'top',
  hideClose = false,
  topic,
}: TooltipProps) {
  const frame = useRef<View>(null);
  /** The icon's place in the window while the tooltip is open. */
  const [place, setPlace] = useState<ViewStyle>();
  const Mark = markOf(icon);

  const open = () =>
    frame.current?.measureInWindow((left, top, width, height) =>
      setPlace({ left, top, width, height }),
    );
  const close = () => setPlace(undefined);

  return (
    <View ref={frame}>
      <Tappable
        accessibilityLabel="More information"
        accessibilityRole="button"
        aria-expanded={place !== undefined}
        aria-valuetext={topic}
        hitSlop={ICON_HIT_SLOP}
        onPress={open}
        style={styles.mark}
      >
        <Mark color={color} size={size} />
      </Tappable>
      {place && (
        <FrontWindow title="Information" onBack={close}>
          <Pressable
            accessibilityLabel="close modal"
            accessibilityRole="button"
            onLayout={open}
            onPress={close}
            style={styles.page}
          />
          <View style={[styles.frame, place]}>
            <TooltipTextBox
              backgroundColor={backgroundColor}
              hideClose={hideClose}
              // If the icon moves because the phone turns, a new key places the bubble again.
              key={`${place.left} ${place.top}`}
              onPress={close}
              position={position}
              text={text}
            />
          </View>
        </FrontWindow>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  mark: { marginHorizontal: 4 },
  page: { flex: 1 },
  frame: { position: 'absolute' },
});
