import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { LoadingIndicator } from '@/ui/loaders/LoadingIndicator';
import { Colors } from '@/ui/theme/colors';
import { hitSlop } from '@/ui/theme/spacing';
import { toggleOff, toggleOn } from '@/ui/theme/springs';

interface ToggleSwitchProps {
  value?: boolean;
  onToggle: (isOn: boolean) => void;
  disabled?: boolean;
  /** Shows a spinner in the knob; the switch can still be pressed. */
  isPending?: boolean;
  /** "large"; any other size is the medium one. */
  size?: string;
  onBackgroundColor?: string;
  offBackgroundColor?: string;
  onToggleCircleColor?: string;
  offToggleCircleColor?: string;
  /** The label beside the switch, which can be pressed too. */
  children?: ReactNode;
}

/** Turns over at once when pressed, and follows its owner whenever `value` changes. */
export function ToggleSwitch({
  value = false,
  onToggle,
  disabled = false,
  isPending = false,
  size,
  onBackgroundColor = Colors.GREEN,
  offBackgroundColor = Colors.GRAY_500,
  onToggleCircleColor = Colors.WHITE,
  offToggleCircleColor = Colors.WHITE,
  children,
}: ToggleSwitchProps) {
  const [isOn, setIsOn] = useState(value);
  const [ownersValue, setOwnersValue] = useState(value);
  if (ownersValue !== value) {
    setOwnersValue(value);
    setIsOn(value);
  }
  const [position] = useState(() => new Animated.Value(value ? 1 : 0));
  useEffect(() => {
    Animated.spring(position, isOn ? toggleOn : toggleOff).start();
  }, [isOn, position]);

  const look = size === 'large' ? large : medium;
  const trackColor = isOn ? onBackgroundColor : offBackgroundColor;
  const translateX = position.interpolate({ inputRange: [0, 1], outputRange: [0, look.travel] });

  function toggle() {
    onToggle(!isOn);
    setIsOn(!isOn);
  }

  return (
    <Pressable
      accessibilityLabel={isOn ? 'toggled on' : 'toggled off'}
      aria-checked={isOn}
      disabled={disabled}
      hitSlop={hitSlop(8)}
      onPress={toggle}
      role="switch"
      style={({ pressed }) => [ToggleSwitchStyles.layout, (pressed || disabled) && styles.dimmed]}
    >
      <View style={[look.track, { backgroundColor: trackColor }]}>
        <Animated.View
          style={[
            look.knob,
            {
              backgroundColor: isOn ? onToggleCircleColor : offToggleCircleColor,
              transform: [{ translateX }],
            },
          ]}
        >
          {isPending && <LoadingIndicator color={trackColor} size={look.spinner} />}
        </Animated.View>
      </View>
      {children}
    </Pressable>
  );
}

export const ToggleSwitchStyles = StyleSheet.create({
  layout: { flexDirection: 'row', alignItems: 'center' },
  outerViewSmall: { width: 55, height: 28, borderRadius: 30 },
  outerViewLarge: { width: 110, height: 56, borderRadius: 60 },
  toggleCircleSmall: {
    position: 'absolute',
    top: 4,
    left: 4,
    width: 20,
    height: 20,
    borderRadius: 10,
    padding: 4,
  },
  toggleCircleLarge: {
    position: 'absolute',
    top: 8,
    left: 8,
    width: 40,
    height: 40,
    borderRadius: 20,
    padding: 8,
  },
});

const medium = {
  track: ToggleSwitchStyles.outerViewSmall,
  knob: ToggleSwitchStyles.toggleCircleSmall,
  travel: 27,
  spinner: 12,
};

const large = {
  track: ToggleSwitchStyles.outerViewLarge,
  knob: ToggleSwitchStyles.toggleCircleLarge,
  travel: 54,
  spinner: 24,
};

const styles = StyleSheet.create({
  dimmed: { opacity: 0.6 },
});
