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
  /** "large"; any other size is the medium one. */
  size?: string;
  /** The label beside the switch, which can be pressed too. */
  children?: ReactNode;
  /** What it switches, for those who don't see the label. */
  spokenLabel?: string;
}

/** Turns over at once when pressed, and follows its owner whenever `value` changes. */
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
  const [ownersValue, setOwnersValue] = useState(value);
  if (ownersValue !== value) {
    setOwnersValue(value);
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
