import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Pressable } from '@/platform/Pressable';
import { hitSlop } from '@/ui/theme/spacing';
import { type SwitchColors, SwitchTrack, ToggleSwitchStyles } from './SwitchTrack';

interface ToggleSwitchProps extends SwitchColors {
  value?: boolean;
  onToggle: (isOn: boolean) => void;
  disabled?: boolean;
  /** Shows a spinner in the knob; the switch can still be pressed. */
  isPending?: boolean;
  /** "large"; anything else is medium. */
  size?: string;
  /** The label beside the switch, which can be pressed too. */
  children?: ReactNode;
  /** Names the switch for screen readers. */
  spokenLabel?: string;
}

/** Flips as soon as it is pressed, and again whenever the parent changes `value`. */
export function ToggleSwitch({
  value = false,
  onToggle,
  disabled = false,
  isPending,
  size,
  children,
  spokenLabel,
  ...colors
}: ToggleSwitchProps) {
  const [isOn, setIsOn] = useState(value);
  const [lastValue, setLastValue] = useState(value);
  if (lastValue !== value) {
    setLastValue(value);
    setIsOn(value);
  }

  function toggle() {
    onToggle(!isOn);
    setIsOn(!isOn);
  }

  const position = isOn ? 'toggled on' : 'toggled off';
  return (
    <Pressable
      accessibilityLabel={spokenLabel ? `${spokenLabel}, ${position}` : position}
      aria-checked={isOn}
      disabled={disabled}
      hitSlop={hitSlop(8)}
      onPress={toggle}
      role="switch"
      style={({ pressed }) => [ToggleSwitchStyles.layout, (pressed || disabled) && styles.dimmed]}
    >
      <SwitchTrack {...colors} isLarge={size === 'large'} isOn={isOn} isPending={isPending} />
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  dimmed: { opacity: 0.6 },
});
